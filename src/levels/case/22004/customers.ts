/** Who comes for a parcel, in this order, and what the desk phone knows about it. */
export interface Customer {
  who: string;
  /** Name of the parcel on the shelf. */
  parcel: string;
  receiver: string;
  /** Last digits of the phone number. */
  tail: string;
  /** Where the parcel lies. */
  code: string;
}

/** He has no parcel, and wants any. */
export const FRAUD = 'aqiang';
/** She does not come by herself. */
export const CALLED = 'qq';

export const CUSTOMERS: readonly Customer[] = [
  { who: 'grandpa', parcel: '1', receiver: '程有用', tail: '0417', code: '甲一' },
  { who: 'jiaHao', parcel: '2', receiver: '租衣行', tail: '0606', code: '甲二' },
  { who: 'teacher', parcel: '3', receiver: '宋芬', tail: '0100', code: '甲三' },
  { who: 'duanAn', parcel: '4', receiver: '段安', tail: '0001', code: '甲四' },
  { who: FRAUD, parcel: '5', receiver: '本店老板', tail: '8888', code: '乙一' },
  { who: 'heManyi', parcel: '7', receiver: '何曼仪', tail: '0303', code: '乙三' },
  { who: 'xuKe', parcel: '8', receiver: '许可', tail: '0912', code: '乙四' },
  { who: CALLED, parcel: '6', receiver: '球球', tail: '1225', code: '乙二' },
];

/** Names of what somebody says at the counter. */
export const linesOf = ({ who }: Customer) => ({
  open: `${who}Open`,
  number: `${who}Number`,
  name: `${who}Name`,
  right: who === FRAUD ? `${who}Leave` : `${who}Right`,
  wrong: `${who}Wrong`,
});
