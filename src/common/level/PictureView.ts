/** The picture's window opens down to the buttons whenever nothing has to be chosen or placed, and the picture grows to fill it. */
import { boxAround, clamp, cornersOf, type Point, type Rect } from '../../engine/core/geometry.ts';
import { PageView } from '../../engine/parts/PageView.ts';
import { Skeleton } from '../../engine/parts/Skeleton.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { DESIGN } from '../../engine/scene/Stage.ts';
import { type Tween, tween } from '../../engine/scene/Tween.ts';
import { doubleFingerScaleCtl } from '../hands/doubleFingerScaleCtl.ts';

/** Upper edge of the buttons on the design screen. */
const BUTTONS = -464;
/** The picture is not magnified more than this: on very long screens some wood stays. */
const MOST = 1.25;
/** Nor more than this while something in it has to be reached: what is seen at the start stays in sight. */
const WHOLE = 1.1;
const GROWS = 0.4;
/** Height of people's middle in a picture that fills the open window. */
const PEOPLE = -150;
/** Room above and below what has been placed on a board. */
const EDGE = 24;
/** From the middle of somebody to the window's edge. */
const BESIDE = 110;

/** Windows of all families, with the picture in them where it is no `doubleFingerScaleCtl`'s. */
const WINDOWS: Readonly<Record<string, string>> = {
  imgParentNode: '',
  duelWindow: 'map',
  seat: 'board',
  bigImgLayer: 'bigImg',
  galleryWindow: 'map',
  pageView: '',
};
/** What lies before a window and belongs to its picture. */
const RIDERS: readonly string[] = ['talkLayer', 'over'];
/** Empty places below a window: they come and go with it. */
const BELOW: readonly string[] = ['places'];
const FRAME: readonly string[] = ['bg', 'shelf', 'line-top', 'line-foot'];

interface Look {
  x: number;
  y: number;
  scale: number;
}

/** Where the window begins, how high it is, how the picture lies in it, and how far it is open. */
interface Layout {
  top: number;
  height: number;
  look: Look;
  open: number;
}

export class PictureView {
  private readonly window: Node | undefined;
  private readonly foot: Node | undefined;
  private readonly riders: readonly Node[];
  /** How everything stands while the window is shut, and at the moment. */
  private home: Layout | undefined;
  private now: Layout | undefined;
  /** What the riders had for their own before the window opened. */
  private seats: readonly Look[] = [];
  isOpen = false;
  private moving: Tween<{ share: number }> | undefined;

  constructor(
    private readonly scene: Node,
    /** Whom the picture is about at the moment, if anybody. */
    private readonly subject: () => Node | undefined,
  ) {
    this.window = scene.children.find(({ key }) => key in WINDOWS);
    this.foot = scene.child('line-foot');
    this.riders = scene.children.filter(({ key }) => RIDERS.includes(key));
  }

  private get picture(): Node | undefined {
    const { window } = this;
    const pages = window?.get(PageView);
    if (pages) return pages.pages[pages.page];
    return window?.get(doubleFingerScaleCtl)?.map ?? window?.child(WINDOWS[window.key] ?? '');
  }

  /** Whether there is a window that can open. */
  get exists(): boolean {
    return Boolean(this.window && this.picture && this.foot);
  }

  /** What is neither the picture nor its frame. */
  get around(): readonly Node[] {
    return this.exists
      ? this.scene.children.filter(
          (node) => node !== this.window && !FRAME.includes(node.key) && !this.riders.includes(node),
        )
      : [];
  }

  /** Height of what matters while the window is open: people from head to foot, or the middle of a board. */
  get focus(): number | undefined {
    if (!this.isOpen) return undefined;
    return this.window?.key === 'seat' ? this.window.y : PEOPLE;
  }

  /** With `whole` everything that a level shows at its start stays in the window. */
  open(seconds = GROWS, { whole = false } = {}): void {
    const { picture, window } = this;
    if (!picture || !window || !this.foot) return;
    if (!this.isOpen && !this.isMoving) {
      this.home = { top: window.y + window.height / 2, height: window.height, look: lookOf(picture), open: 0 };
      this.now = this.home;
      this.seats = this.riders.map(lookOf);
    }
    this.isOpen = true;
    this.go(this.wide(picture, window, whole), seconds);
  }

  shut(seconds = GROWS): void {
    if (!this.isOpen || !this.home) return;
    this.isOpen = false;
    this.go(this.home, seconds);
  }

  private go(to: Layout, seconds: number): void {
    const { window, now: from } = this;
    if (!window || !from) return;
    window.get(doubleFingerScaleCtl)?.hold(to.open ? to.look.scale : 0);
    this.moving?.stop();
    this.moving = undefined;
    if (!seconds) {
      this.put(to);
      return;
    }
    const way = { share: 0 };
    this.moving = tween(way, window)
      .to(seconds, { share: 1 }, { ease: 'quadInOut', onStep: () => this.put(between(from, to, way.share)) })
      .call(() => {
        this.moving = undefined;
      })
      .start();
  }

  private get isMoving(): boolean {
    return this.moving !== undefined;
  }

  private put(layout: Layout): void {
    const { window, picture, foot, home, riders, seats } = this;
    if (!window || !picture || !foot || !home) return;
    this.now = layout;
    const { top, height, look, open } = layout;
    window.height = height;
    window.y = top - height / 2;
    foot.y = top - height;
    apply(picture, look);
    for (const below of this.scene.children) if (BELOW.includes(below.key)) below.opacity = 255 * (1 - open);
    const grown = look.scale / home.look.scale;
    riders.forEach((rider, i) => {
      const own = seats[i];
      if (!own) return;
      apply(rider, {
        x: window.x + look.x + grown * (own.x - window.x - home.look.x),
        y: window.y + look.y + grown * (own.y - home.top + home.height / 2 - home.look.y),
        scale: own.scale * grown,
      });
    });
  }

  /** The open window, and how the picture lies in it. */
  private wide(picture: Node, window: Node, whole: boolean): Layout {
    const { stage } = this.scene;
    const top = this.scene.child('line-top')?.y ?? window.y + window.height / 2;
    const size = sizeOf(picture);
    const least = BUTTONS - ((stage?.height ?? DESIGN.height) - DESIGN.height) / 2 + (stage?.safe.bottom ?? 0);
    // Boards are full to their edges, and stand as they are made: nobody there is cut in half.
    const board = window.key === 'seat' ? placesOf(picture) : undefined;
    const height = Math.min(top - least, size.height * (board ? 1 : whole ? WHOLE : MOST));
    const own = board ? Math.min(height / (board.height + 2 * EDGE), 1) : Number(whole);
    const scale = Math.max(height / size.height, window.width / size.width, own);
    const middle = whole
      ? { x: 0, y: 0 }
      : board
        ? { x: 0, y: middleOf(board) }
        : this.middle(picture, window.width / scale);
    const held = (at: number, from: number, length: number, room: number) =>
      clamp(-at * scale, room / 2 - (from + length) * scale, -room / 2 - from * scale);
    const look = {
      x: held(middle.x, size.x, size.width, window.width),
      y: held(middle.y, size.y, size.height, height),
      scale,
    };
    return { top, height, look, open: 1 };
  }

  /** In the middle of everybody, and so that whom it is about can be seen. */
  private middle(picture: Node, width: number): Point {
    const people: Node[] = [];
    picture.walk((node) => {
      if (node.activeInTree && node.opacity > 0 && node.get(Skeleton)?.figure?.who) people.push(node);
    });
    const subject = this.subject();
    const all = people.map((node) => picture.toLocal(node.toWorld()));
    // Who has the last word may stand on another page.
    const isHere = subject?.activeInTree && (people.includes(subject) || !this.window?.get(PageView));
    const main = isHere ? picture.toLocal(subject.toWorld()) : undefined;
    if (!all.length) return main ?? { x: 0, y: 0 };
    const xs = all.map(({ x }) => x);
    const middle = {
      // A duel has its two sides before everybody has come in.
      x: this.window?.key === 'duelWindow' ? 0 : (Math.min(...xs) + Math.max(...xs)) / 2,
      y: all.reduce((sum, { y }) => sum + y, 0) / all.length,
    };
    const room = Math.max(width / 2 - BESIDE, 0);
    return main ? { x: clamp(middle.x, main.x - room, main.x + room), y: middle.y } : middle;
  }
}

function between(from: Layout, to: Layout, share: number): Layout {
  const mix = (a: number, b: number) => a + (b - a) * share;
  const look = {
    x: mix(from.look.x, to.look.x),
    y: mix(from.look.y, to.look.y),
    scale: mix(from.look.scale, to.look.scale),
  };
  return { top: mix(from.top, to.top), height: mix(from.height, to.height), look, open: mix(from.open, to.open) };
}

/** Pages lie in a row that has moved itself. */
const shiftOf = ({ parent }: Node): Point => (parent?.parent?.get(PageView) ? parent.position : { x: 0, y: 0 });

function lookOf(node: Node): Look {
  const { x, y } = shiftOf(node);
  return { x: node.x + x, y: node.y + y, scale: node.scaleX };
}

function apply(node: Node, look: Look): void {
  const { x, y } = shiftOf(node);
  node.setPosition(look.x - x, look.y - y);
  node.scale = look.scale;
}

/** The picture's own size, or that of what lies at its back. */
function sizeOf(picture: Node): Rect {
  if (picture.width && picture.height && !picture.parent?.parent?.get(PageView)) return picture.box;
  const boxes = picture.children.filter(({ drawn, width }) => drawn && width).map((node) => boxIn(picture, node));
  return (
    boxes.sort((a, b) => b.width * b.height - a.width * a.height)[0] ?? { x: -500, y: -390, width: 1000, height: 780 }
  );
}

/** The part of a board that is filled. */
function placesOf(board: Node): Rect | undefined {
  const boxes = (board.child('bg')?.children ?? []).map((spot) => boxIn(board, spot, spot.worldBoxWithChildren()));
  return boxes.length ? boxAround(boxes.flatMap(cornersOf)) : undefined;
}

const middleOf = ({ y, height }: Rect): number => y + height / 2;

function boxIn(picture: Node, node: Node, { x, y, width, height } = node.worldBox()): Rect {
  const from = picture.toLocal({ x, y });
  const to = picture.toLocal({ x: x + width, y: y + height });
  return { x: from.x, y: from.y, width: to.x - from.x, height: to.y - from.y };
}
