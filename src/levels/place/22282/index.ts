import type { PagedOptions, PageLine } from '../../../common/place/index.ts';

const asked = (line: string, seconds: number): PageLine => ({ bubble: 'dialog2', line, seconds });
const said = (line: string, seconds: number): PageLine => ({ bubble: 'dialog', line, seconds });

/** Seven ages of one man. At fifty-five he speaks first. */
export default {
  scenes: [
    [asked('108', 1.5), said('101', 1.5)],
    [asked('109', 1.9), said('102', 1.8)],
    [asked('110', 2.7), said('103', 1.5)],
    [asked('111', 2.7), said('104', 2.1)],
    [asked('112', 2.1), said('106', 1.6)],
    [said('105', 1.6), asked('113', 1.3)],
    [asked('114', 2.9), said('107', 2)],
  ],
} satisfies PagedOptions;
