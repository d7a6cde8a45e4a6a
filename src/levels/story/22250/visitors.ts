/** What each visitor carries: things in the bag, papers with two entries, and what only the scanner finds. */
/** How far the scanner's ring lies above its middle. */
export const RING = 48;

export interface Hidden {
  /** Lies under this, until it is pulled or tapped open. */
  cover: string;
  item: string;
  /** On the visitor. */
  at: readonly [x: number, y: number];
  /** A paper that is opened. */
  opens?: string;
}

export interface Visitor {
  pack: readonly string[];
  /** The paper on the table, and in the hand. */
  paper: readonly [small: string, big: string];
  hidden: readonly Hidden[];
}

/** The papers' entries, from the upper one to the lower one. */
export const ENTRIES: Readonly<Record<string, readonly string[]>> = {
  bigPassport1: ['touch_bigPassport1Name', 'touch_bigPassport1Nationality'],
  bigPassport2: ['touch_bigPassport2Name', 'touch_bigPassport2Nationality'],
  bigPhone: [],
  bigLicense: ['touch_bigLicenseName', 'touch_bigLicenseAge'],
  bigStudentIDCard: ['touch_bigStudentIDCardClass', 'touch_bigStudentIDCardPicture'],
};

export const VISITORS: readonly Visitor[] = [
  {
    pack: ['touch_book1', 'touch_newspaper', 'touch_microCamera', 'touch_cosmetics'],
    paper: ['touch_smallPassport1', 'bigPassport1'],
    hidden: [
      {
        cover: 'smallPassport2Node',
        item: 'touch_smallPassport2',
        at: [500, 556],
        opens: 'bigPassport2',
      },
    ],
  },
  {
    pack: ['touch_model', 'touch_knife'],
    paper: ['touch_smallLicense', 'bigLicense'],
    hidden: [{ cover: 'smallPhoneNode', item: 'touch_smallPhone', at: [500, 556], opens: 'bigPhone' }],
  },
  {
    pack: ['touch_book2', 'touch_razor', 'touch_gun'],
    paper: ['touch_smallStudentIDCard', 'bigStudentIDCard'],
    hidden: [
      { cover: 'bulletNode', item: 'touch_bullet', at: [500, 486] },
      { cover: 'beltNode', item: 'touch_ribbon', at: [500, 578] },
    ],
  },
];
