import { pagedPlaceList } from '../../../common/PagedPlaceListLevel.ts';

/** Seven ages of one man. At fifty-five he speaks first. */
const ANSWERS = ['101', '102', '103', '104', '106', '105', '107'];

export default pagedPlaceList({
  scenes: ANSWERS.map((answer, i) => {
    const asked = { bubble: 'dialog2', line: String(108 + i) };
    const said = { bubble: 'dialog', line: answer };
    return i === 5 ? [said, asked] : [asked, said];
  }),
});
