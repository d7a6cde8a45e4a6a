/** Draws the scene graph: copies what changed into the renderer's own objects, and paints a frame only when something did. */
import {
  autoDetectRenderer,
  type Batch,
  type BatcherPipe,
  type CanvasRenderer,
  Container,
  DOMAdapter,
  extensions,
  GlBatchAdaptor,
  getMaxFragmentPrecision,
  type ICanvas,
  type ImageSource,
  Rectangle,
  RenderTexture,
  Sprite,
  Texture,
  type TextureSource,
  type WebGLOptions,
  WebGLRenderer,
} from 'pixi.js';
import 'pixi.js/graphics';
import 'pixi.js/sprite-nine-slice';
import type { View } from '../engine/host.ts';
import type { Node } from '../engine/scene/Node.ts';
import type { Stage } from '../engine/scene/Stage.ts';
import { Bin, rethink } from './Bin.ts';
import type { Fonts } from './Fonts.ts';
import { type Fit, fitInto } from './fit.ts';
import { Lettering, type Letters } from './Lettering.ts';
import { NodePicture } from './NodePicture.ts';
import { NodeView } from './NodeView.ts';
import { Pages } from './Pages.ts';
import { lettersOf } from './paint/LabelPaint.ts';
import type { Studio } from './paint/Paint.ts';

/** Finer than this nobody sees, and every step costs twice the work. */
const SHARPEST = 2;

/** Shapes without any area draw nothing: the renderer itself takes an empty batch for one that holds everything. */
class Batches extends GlBatchAdaptor {
  override execute(pipe: BatcherPipe, batch: Batch): void {
    if (batch.size) super.execute(pipe, batch);
  }
}
extensions.remove(GlBatchAdaptor);
extensions.add(Batches);

export interface ViewOptions {
  fonts: Fonts;
  /** Shows where the game paints nothing. */
  background: string;
  /** To draw on; left out, one is made. */
  canvas?: HTMLCanvasElement | undefined;
  /** 'canvas' does without WebGL; left out, the best of the machine is taken. */
  renderer?: 'webgl' | 'canvas';
}

/** The shape of the window, in CSS pixels. */
export interface WindowShape {
  width: number;
  height: number;
  /** Pixels of the screen for one CSS pixel. */
  density: number;
  /** Parts that the device covers. */
  top: number;
  bottom: number;
}

/** Draws with the graphics card; nothing when there is none. */
async function withGraphicsCard(options: Partial<WebGLOptions>): Promise<WebGLRenderer | undefined> {
  const canvas = options.canvas ?? document.createElement('canvas');
  const resolution = Math.min(devicePixelRatio, SHARPEST);
  // a canvas that has its size already keeps its memory
  const size = { width: canvas.width / resolution, height: canvas.height / resolution, resolution };
  const gl = canvas.getContext('webgl2', { alpha: false, antialias: true, stencil: true });
  if (gl) {
    tellPrecision(gl as WebGL2RenderingContext);
    askForLittle(gl as WebGL2RenderingContext);
  }
  const renderer = new WebGLRenderer();
  try {
    await renderer.init({ ...options, ...size, canvas });
    return renderer;
  } catch {
    return undefined;
  }
}

/**
 * The renderer would open a second graphics context only to ask how exactly shaders calculate, and that holds up the
 * start: so the first one answers.
 */
function tellPrecision(gl: WebGL2RenderingContext): void {
  const { FRAGMENT_SHADER, HIGH_FLOAT } = gl;
  const getShaderPrecisionFormat = (shader: number, type: number) => gl.getShaderPrecisionFormat(shader, type);
  const answers = { FRAGMENT_SHADER, HIGH_FLOAT, getShaderPrecisionFormat, isContextLost: () => false };
  const adapter = DOMAdapter.get();
  DOMAdapter.set({ ...adapter, createCanvas: () => ({ getContext: () => answers }) as unknown as ICanvas });
  getMaxFragmentPrecision();
  DOMAdapter.set(adapter);
}

/** The renderer asks for a dozen abilities that only some cards have. Each question takes a while, and the game needs none. */
function askForLittle(gl: WebGL2RenderingContext): void {
  const ask = gl.getExtension.bind(gl);
  const wanted = ['WEBGL_lose_context', 'WEBGL_provoking_vertex'];
  gl.getExtension = (name: string) => (wanted.includes(name) ? ask(name) : null);
}

/** The graphics card begins with it at once instead of with the next frame. */
function bringTo(renderer: WebGLRenderer, ...sources: readonly TextureSource[]): void {
  for (const source of sources) renderer.texture.initSource(source);
  renderer.gl.flush();
}

export class PixiView implements View {
  safe = { top: 0, bottom: 0 };
  onResize: (() => void) | undefined;
  fit: Fit = fitInto(0, 0);
  readonly pages: Pages;
  /** Work done so far: nodes taken over, frames painted. */
  readonly counts = { nodes: 0, frames: 0 };
  private readonly world = new Container();
  private readonly bin = new Bin();
  private readonly studio: Studio;
  private readonly views = new Map<number, NodeView>();
  private readonly viewOf = (node: Node): NodeView => {
    let view = this.views.get(node.id);
    if (!view) {
      view = new NodeView(node, this.studio);
      this.views.set(node.id, view);
    }
    return view;
  };
  private stage: Stage | undefined;
  /** A node that is about to show, and its texts. */
  private coming: { node: Node; letters: readonly Letters[] } | undefined;
  private isStale = true;
  private isLost = false;

  static async create({ fonts, background, canvas, renderer }: ViewOptions): Promise<PixiView> {
    const options = { skipExtensionImports: true, antialias: true, autoDensity: true, background };
    const quick = renderer === 'canvas' ? undefined : await withGraphicsCard({ ...options, ...(canvas && { canvas }) });
    const made = quick ?? (await autoDetectRenderer({ preference: ['canvas'], ...options }));
    const view = new PixiView(made as WebGLRenderer | CanvasRenderer, fonts);
    fonts.onArrival = () => view.repaint((node) => node.fontsArrived());
    return view;
  }

  private constructor(
    private readonly renderer: WebGLRenderer | CanvasRenderer,
    private readonly fonts: Fonts,
  ) {
    // named here, the renderer that nearly everybody needs comes with the first file and not after it
    const isWebGL = renderer instanceof WebGLRenderer;
    const upload = isWebGL ? (source: ImageSource) => bringTo(renderer, source) : undefined;
    this.pages = new Pages(this.bin, upload);
    this.studio = { pages: this.pages, lettering: new Lettering(this.bin, fonts), cutsPaths: !isWebGL };
    this.canvas.addEventListener('webglcontextlost', () => {
      this.isLost = true;
    });
    this.canvas.addEventListener('webglcontextrestored', () => void this.restore());
  }

  get canvas(): HTMLCanvasElement {
    return this.renderer.canvas as HTMLCanvasElement;
  }
  get width(): number {
    return this.fit.width;
  }
  get height(): number {
    return this.fit.height;
  }

  /** Fits the game into a window of this shape. */
  reshape({ width, height, density, top, bottom }: WindowShape): void {
    const resolution = Math.min(density, SHARPEST);
    this.fit = fitInto(width, height);
    const { scale } = this.fit;
    this.safe = { top: top / scale, bottom: bottom / scale };
    this.renderer.resize(width, height, resolution);
    this.world.position.set(width / 2, height / 2);
    this.world.scale.set(scale);
    const { lettering } = this.studio;
    // texts are always painted at the finest: reduced they stay crisp wherever they stand between the screen's pixels
    if (lettering.density !== scale * SHARPEST) {
      lettering.density = scale * SHARPEST;
      this.repaint((view) => view.densityChanged());
    }
    this.isStale = true;
    this.onResize?.();
  }

  /** Paints the texts of a node that will join the scene soon, so that its first frame is quick. */
  prepare(node: Node): void {
    if (this.isLost) return;
    const { lettering } = this.studio;
    const letters: Letters[] = [];
    const visit = (one: Node): void => {
      if (!one.active) return;
      const found = lettersOf(one, lettering);
      if (found) letters.push(found);
      one.children.forEach(visit);
    };
    visit(node);
    this.forget();
    this.coming = { node, letters };
    const textures = letters.map(({ texture }) => texture);
    if (this.renderer instanceof WebGLRenderer) bringTo(this.renderer, ...textures.map(({ source }) => source));
    if (!this.counts.frames) this.rehearse(textures[0]);
  }

  expect(text: string, weight: number): void {
    this.fonts.has(text, weight);
  }

  sync(stage: Stage): void {
    this.takeOver(stage);
    if (this.coming?.node.stage) this.forget();
    if (!this.isStale || this.isLost) return;
    this.isStale = false;
    this.counts.frames++;
    this.bin.empty(this.world.renderGroup);
    try {
      this.renderer.render(this.world);
    } catch (error) {
      // one bad frame must not spoil those that follow
      rethink(this.world.renderGroup);
      stage.report(error, 'drawing');
    }
    if (this.counts.frames === 1) this.canvas.style.visibility = 'visible';
  }

  snapshot(nodeId: number, width: number, height: number, without: readonly number[] = []): NodePicture | undefined {
    if (this.stage) this.takeOver(this.stage);
    const view = this.views.get(nodeId);
    if (!view || this.isLost || width < 1 || height < 1) return undefined;
    this.bin.empty(this.world.renderGroup);
    const { anchorX, anchorY } = view.node;
    const frame = new Rectangle(-anchorX * width, (anchorY - 1) * height, width, height);
    const resolution = Math.max(this.fit.scale * this.renderer.resolution, 1);
    const hidden = without.flatMap((id) => this.views.get(id)?.box ?? []).filter((box) => box.visible);
    for (const box of hidden) box.visible = false;
    const texture = this.renderer.textureGenerator.generateTexture({ target: view.box, frame, resolution });
    for (const box of hidden) box.visible = true;
    const read = (shown: Texture) => this.renderer.extract.canvas(shown) as HTMLCanvasElement;
    return new NodePicture(texture, width, height, read, this.bin);
  }

  /** What is held in memory, for finding what a level left behind. */
  census(): Record<string, number> {
    return { views: this.views.size, pages: this.pages.size, texts: this.studio.lettering.size };
  }

  /** The first picture of all takes longest: one that nobody sees comes before it. */
  private rehearse(texture: Texture = Texture.WHITE): void {
    const target = RenderTexture.create({ width: 1, height: 1 });
    const sprite = new Sprite(texture);
    this.renderer.render({ container: sprite, target });
    sprite.destroy();
    target.destroy(true);
  }

  /** What was prepared is held by those who show it now. */
  private forget(): void {
    for (const one of this.coming?.letters ?? []) this.studio.lettering.drop(one);
    this.coming = undefined;
  }

  private takeOver(stage: Stage): void {
    const { dirty, gone } = stage;
    if (stage !== this.stage) this.show(stage);
    if (!dirty.length && !gone.length) return;
    this.isStale = true;
    for (const id of gone) {
      const view = this.views.get(id);
      // one that was taken out and put back in keeps its view
      if (!view || view.node.stage === stage) continue;
      this.views.delete(id);
      view.destroy();
    }
    gone.length = 0;
    for (const node of dirty) {
      const { changes } = node;
      if (!changes || node.stage !== stage) continue;
      node.changes = 0;
      this.counts.nodes++;
      this.viewOf(node).take(changes, this.viewOf);
    }
    dirty.length = 0;
  }

  private show(stage: Stage): void {
    this.stage = stage;
    this.world.removeChildren();
    this.world.addChild(this.viewOf(stage.root).box);
  }

  private repaint(what: (view: NodeView) => void): void {
    for (const view of this.views.values()) what(view);
    this.isStale = true;
  }

  private async restore(): Promise<void> {
    await this.pages.restore();
    this.isLost = false;
    this.isStale = true;
  }
}
