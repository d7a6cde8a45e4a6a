/** The picture's window opens down to the buttons whenever nothing has to be chosen or placed, and the picture grows to fill it. */
import { clamp, type Point, type Rect } from '../../engine/core/geometry.ts';
import { PageView } from '../../engine/parts/PageView.ts';
import { Skeleton } from '../../engine/parts/Skeleton.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { DESIGN } from '../../engine/scene/Stage.ts';
import { tween } from '../../engine/scene/Tween.ts';
import { doubleFingerScaleCtl } from '../hands/doubleFingerScaleCtl.ts';

/** Upper edge of the buttons on the design screen. */
const BUTTONS = -464;
/** The picture is not magnified more than this: on very long screens some wood stays. */
const MOST = 1.3;
const GROWS = 0.4;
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

export class PictureView {
  private readonly window: Node | undefined;
  private readonly foot: Node | undefined;
  private readonly riders: readonly Node[];
  /** How everything stands while the window is shut. */
  private home: { look: Look; y: number; height: number; riders: readonly Look[] } | undefined;
  /** How far it is open, and the way it goes. */
  private readonly state = { share: 0 };
  isOpen = false;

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

  open(seconds = GROWS): void {
    if (this.isOpen || !this.exists) return;
    this.isOpen = true;
    if (!this.state.share) this.home = this.look();
    this.go(1, seconds);
  }

  shut(seconds = GROWS): void {
    if (!this.isOpen) return;
    this.isOpen = false;
    this.go(0, seconds);
  }

  private look(): typeof this.home {
    const { window, picture } = this;
    if (!window || !picture) return undefined;
    return { look: lookOf(picture), y: window.y, height: window.height, riders: this.riders.map(lookOf) };
  }

  private go(share: number, seconds: number): void {
    const { window, home, state } = this;
    if (!window || !home) return;
    const wide = this.wide(home.y + home.height / 2);
    window.get(doubleFingerScaleCtl)?.hold(share ? wide.look.scale : 0);
    const put = () => this.put(state.share, wide);
    if (!seconds) {
      state.share = share;
      put();
      return;
    }
    tween(state, window).to(seconds, { share }, { ease: 'quadInOut', onStep: put }).start();
  }

  private put(share: number, wide: { look: Look; height: number }): void {
    const { window, picture, foot, home, riders } = this;
    if (!window || !picture || !foot || !home) return;
    const between = (from: number, to: number) => from + (to - from) * share;
    const top = home.y + home.height / 2;
    window.height = between(home.height, wide.height);
    window.y = top - window.height / 2;
    foot.y = top - window.height;
    const look = {
      x: between(home.look.x, wide.look.x),
      y: between(home.look.y, wide.look.y),
      scale: between(home.look.scale, wide.look.scale),
    };
    apply(picture, look);
    const grown = look.scale / home.look.scale;
    for (const below of this.scene.children) if (BELOW.includes(below.key)) below.opacity = 255 * (1 - share);
    riders.forEach((rider, i) => {
      const own = home.riders[i];
      if (!own) return;
      apply(rider, {
        x: window.x + look.x + grown * (own.x - window.x - home.look.x),
        y: window.y + look.y + grown * (own.y - home.y - home.look.y),
        scale: own.scale * grown,
      });
    });
  }

  /** The open window, and how the picture lies in it. */
  private wide(top: number): { look: Look; height: number } {
    const { window, picture } = this;
    const { stage } = this.scene;
    if (!window || !picture || !stage) return { look: { x: 0, y: 0, scale: 1 }, height: 0 };
    const size = sizeOf(picture);
    // Boards are full to their edges: nobody there is cut in half.
    const most = window.key === 'seat' ? Math.max(window.width / fullWidth(picture), 1) : MOST;
    const least = BUTTONS - (stage.height - DESIGN.height) / 2 + stage.safe.bottom;
    const height = Math.min(top - least, size.height * most);
    const scale = Math.max(height / size.height, window.width / size.width);
    const middle = this.middle(picture, window.width / scale);
    const held = (at: number, from: number, length: number, room: number) =>
      clamp(-at * scale, room / 2 - (from + length) * scale, -room / 2 - from * scale);
    return {
      look: {
        x: held(middle.x, size.x, size.width, window.width),
        y: held(middle.y, size.y, size.height, height),
        scale,
      },
      height,
    };
  }

  /** In the middle of everybody, and so that whom it is about can be seen. */
  private middle(picture: Node, width: number): Point {
    const people: Node[] = [];
    picture.walk((node) => {
      if (node.activeInTree && node.opacity > 0 && node.get(Skeleton)?.figure?.who) people.push(node);
    });
    const subject = this.subject();
    const all = people.map((node) => picture.toLocal(node.toWorld()));
    const main = subject?.activeInTree ? picture.toLocal(subject.toWorld()) : undefined;
    if (!all.length) return main ?? { x: 0, y: 0 };
    const xs = all.map(({ x }) => x);
    const middle = {
      x: (Math.min(...xs) + Math.max(...xs)) / 2,
      y: all.reduce((sum, { y }) => sum + y, 0) / all.length,
    };
    const room = Math.max(width / 2 - BESIDE, 0);
    return main ? { x: clamp(middle.x, main.x - room, main.x + room), y: middle.y } : middle;
  }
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

/** Width of everything that has been placed on a board. */
function fullWidth(board: Node): number {
  const xs = (board.child('bg')?.children ?? []).flatMap((spot) => {
    const { x, width } = spot.worldBoxWithChildren();
    return [x, x + width];
  });
  return xs.length ? (Math.max(...xs) - Math.min(...xs)) / board.scaleX : 1;
}

function boxIn(picture: Node, node: Node): Rect {
  const { x, y, width, height } = node.worldBox();
  const from = picture.toLocal({ x, y });
  const to = picture.toLocal({ x: x + width, y: y + height });
  return { x: from.x, y: from.y, width: to.x - from.x, height: to.y - from.y };
}
