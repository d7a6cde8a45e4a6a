/** What a phone with chats is made of. Its level draws 'phone', 'entry', 'back', 'send', 'idle' and a face for everybody. */
import { scroll } from '../../engine/parts/prefabs.ts';
import { has, label, mask, node, type Prefab, sprite, type XY } from '../../engine/scene/prefab.ts';
import type { LevelTexts } from '../contract.ts';
import { nameOf } from '../level/people.ts';
import { Phone } from './Phone.ts';

export interface Chat {
  /**
   * Used twice: as the name in the list and as the heading of the opened chat.
   */
  title: string;
  /** The picture in the list, the line below the name, and when that was written. */
  icon: string;
  preview: string;
  time: string;
  /** Names of the lines, in the order in which they may come. */
  lines: readonly string[];
  /** The player writes here; elsewhere the phone is put away when all is read. */
  writes?: boolean;
  /** Answers to choose from. */
  more?: readonly Prefab[];
}

export interface PhoneOptions {
  texts: LevelTexts;
  /** Who holds the phone. */
  me: string;
  /** Picture of somebody's face. */
  face: (who: string) => string;
  /** Tells how the phone is put away. */
  hint: string;
  /**
   * The keys become node names, `<key>_item` in the list and `<key>_part` for the chat. Their
   * order is the order in the list, except that keys which look like whole numbers come first, as
   * in any object.
   */
  chats: Readonly<Record<string, Chat>>;
}

/**
 * The screen is measured from its middle with y upwards, so it reaches from -422 to 422. It leaves
 * 28 units of the 660 by 900 phone on each side for the case.
 */
const SCREEN: XY = [604, 844];
const HEAD = 378;
const FOOT = -372;
/**
 * Reaches from y -322 to 332. That keeps it clear of the return button, whose lower edge is at
 * 336, and of the line at the foot, whose upper edge is at -342.
 */
const LIST: { at: XY; size: XY } = { at: [0, 5], size: [604, 654] };
/** Characters in a row of a bubble. */
const ROW = 14;
const GREY = '#7A7390';

/**
 * Builds the whole tree in advance: one list of entries and one part for each chat, with all their
 * messages. The phone, its parts, entries and messages start inactive, so nothing is seen until
 * something activates them.
 */
export const phone = ({ texts, me, face, hint, chats }: PhoneOptions): Prefab => {
  const message = (line: string): Prefab => {
    // An unknown line gives no error but an empty bubble without a name, at the least width of
    // 112.
    const [speaker, text] = texts.lines?.[line] ?? ['', ''];
    const who = nameOf(speaker);
    // 1 puts face, name and bubble on the right for the holder of the phone, -1 on the left for
    // everybody else.
    const side = who === me ? 1 : -1;
    const rows = Math.ceil(text.length / ROW);
    // Twenty characters make two rows: 14 * 31 + 50 = 484 wide and 2 * 40 + 30 = 110 high. Five
    // make one row, 205 by 70. One character would give 81 and is widened to 112.
    const [width, height] = [Math.max(Math.min(text.length, ROW) * 31 + 50, 112), rows * 40 + 30];
    // Upper edge of the message's node, from which everything in it is placed. The 40 extra units
    // leave 30 above the bubble for the name and 10 below it.
    const top = (height + 40) / 2;
    // The bubble's outer edge stays at 200 on the speaker's side whatever its width, because its
    // middle is moved in by half of that; longer texts grow towards the other side.
    return node(
      `${line}_msg`,
      { size: [SCREEN[0], height + 40], active: false },
      sprite(`${face(who)}=imgIcon`, { at: [side * 248, top - 52], scale: 0.92, inner: true }),
      label('lbl_name', who, {
        at: [side * 96, top - 16],
        size: [200, 24],
        fontSize: 22,
        colour: GREY,
        align: side < 0 ? 'left' : 'right',
        inner: true,
      }),
      sprite('bubble', {
        picture: 'common/bubble',
        at: [side * (200 - width / 2), top - 30 - height / 2],
        size: [width, height],
        tint: side < 0 ? 0xffffff : 0xc9f2b8,
        inner: true,
      }),
      label('lbl_msg', text, {
        at: [side * (200 - width / 2), top - 29 - height / 2],
        size: [width - 40, height - 16],
        fontSize: 31,
        inner: true,
      }),
    );
  };
  const entry = ([name, { title, icon, preview, time }]: [string, Chat]): Prefab =>
    sprite(
      `entry=${name}_item`,
      { size: [SCREEN[0], 124], active: false },
      sprite(`${icon}=imgIcon`, { at: [-240, 0], inner: true }),
      label('lbl_name', title, { at: [-20, 24], size: [330, 36], fontSize: 28, align: 'left', inner: true }),
      label('lbl_msg', preview, {
        at: [40, -20],
        size: [450, 32],
        fontSize: 23,
        colour: GREY,
        align: 'left',
        inner: true,
      }),
      label('lbl_time', time, {
        at: [230, 24],
        size: [100, 30],
        fontSize: 21,
        colour: GREY,
        align: 'right',
        inner: true,
      }),
    );
  const heading = (text: string) =>
    label('heading', text, { at: [0, HEAD], size: [420, 50], fontSize: 32, weight: 900, inner: true });
  // Both lines of a chat lie on the same spot at the foot, so no more than one of them may be
  // active at a time. Only the hint of the list starts visible.
  const aside = (name: string, text: string, active = false) =>
    label(name, text, { at: [0, FOOT], size: [540, 60], fontSize: 28, colour: GREY, active, inner: true });
  // The names `heading`, `mask` and `hint` occur in the list and again in chats, so a search for
  // them has to begin at the right part. Where the player writes, the idle picture of the button
  // shows at first and the other is hidden, as the field starts empty.
  const part = ([name, { title, lines, writes, more = [] }]: [string, Chat]): Prefab =>
    node(
      `${name}_part`,
      { size: SCREEN, active: false },
      heading(title),
      scroll('mask', { ...LIST, layout: { padding: 8 } }, ...lines.map(message)),
      node('btn_return', { at: [-252, HEAD], size: [90, 84], active: false }, sprite('back=arrow', { inner: true })),
      writes
        ? node(
            'sendLayer',
            { at: [0, FOOT] },
            sprite('field', { picture: 'common/bubble', at: [-78, 0], size: [412, 76], inner: true }),
            label('lbl', '', { at: [-78, 1], size: [372, 62], fontSize: 27, inner: true }),
            node(
              'btn_send',
              { at: [212, 0], size: [150, 80] },
              sprite('send=img_1', { active: false, inner: true }),
              sprite('idle=img_2', { inner: true }),
            ),
          )
        : node('asides', {}, aside('hint', hint), aside('skip', '点一下，看下一条')),
      ...more,
    );
  const all = Object.entries(chats);
  // The order of the children is the order of the layers: the case lies behind, the masked screen
  // on it, and the rim covers the screen's edge. `blocks` keeps touches from what lies behind the
  // phone.
  return node(
    'p2',
    { at: [0, -6], size: [660, 900], z: 50, active: false, blocks: true },
    [has(Phone)],
    sprite('phone=case', { inner: true }),
    mask(
      'emptyNode',
      { size: SCREEN },
      node(
        'chatList_part',
        { size: SCREEN, active: false },
        heading('消息'),
        scroll('mask', LIST, ...all.map(entry)),
        aside('hint', hint, true),
      ),
      ...all.map(part),
    ),
    sprite('rim=edge', { inner: true }),
  );
};
