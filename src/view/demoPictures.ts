/** Pictures for the demo scene, painted when it opens: a baked folder in small, with a figure. */
import type { FigureData, PictureEntry, PictureList } from '../engine/art.ts';

/**
 * Page pixels for one unit of a recipe: the star's 120 units take 180 pixels.
 */
const DENSITY = 1.5;
const INK = '#3D2436';

/**
 * Sizes and painting are in units, with y downwards as on any canvas. `origin` is a share of the
 * size with y counted from the bottom, so the head's 0.1 lies near the chin and the arm's 0.85
 * near its upper end.
 */
interface Recipe extends Pick<PictureEntry, 'width' | 'height' | 'borders' | 'origin'> {
  paint(pen: CanvasRenderingContext2D): void;
}

function blob(pen: CanvasRenderingContext2D, colour: string, outline: (pen: CanvasRenderingContext2D) => void): void {
  pen.beginPath();
  outline(pen);
  pen.fillStyle = colour;
  pen.strokeStyle = INK;
  pen.lineWidth = 9;
  pen.lineJoin = 'round';
  // The line goes first and the filling covers its inner half, so 4.5 of the 9 units show around
  // the shape.
  pen.stroke();
  pen.fill();
}

function dot(pen: CanvasRenderingContext2D, x: number, y: number, radius: number): void {
  pen.beginPath();
  // 7 is a little more than a full turn of 6.28, which closes the circle.
  pen.arc(x, y, radius, 0, 7);
  pen.fillStyle = INK;
  pen.fill();
}

const RECIPES: Record<string, Recipe> = {
  panel: {
    width: 90,
    height: 90,
    borders: { left: 34, top: 34, right: 34, bottom: 40 },
    paint(pen) {
      blob(pen, '#C9622B', (p) => p.roundRect(6, 6, 78, 78, 26));
      pen.beginPath();
      // Ten units shorter than the shape below, which leaves a darker edge at the bottom.
      pen.roundRect(6, 6, 78, 68, 26);
      pen.fillStyle = '#FFA84A';
      pen.fill();
    },
  },
  star: {
    width: 120,
    height: 120,
    paint(pen) {
      blob(pen, '#FFD54A', (p) => {
        for (let i = 0; i < 10; i++) {
          // Even steps reach 52 and odd ones 26, which gives five points; the first, at (60, 10),
          // is the upper one.
          const reach = i % 2 ? 26 : 52;
          p.lineTo(60 + Math.sin((i * Math.PI) / 5) * reach, 62 - Math.cos((i * Math.PI) / 5) * reach);
        }
        p.closePath();
      });
    },
  },
  head: {
    width: 130,
    height: 130,
    origin: { x: 0.5, y: 0.1 },
    paint(pen) {
      blob(pen, '#FFCFA3', (p) => p.ellipse(65, 65, 56, 54, 0, 0, 7));
      dot(pen, 46, 62, 8);
      dot(pen, 86, 62, 8);
      pen.beginPath();
      // Angles run clockwise from the right here, so 0.4 to 2.7 is the lower part of the circle: a
      // smile.
      pen.arc(66, 76, 18, 0.4, 2.7);
      pen.lineWidth = 5;
      pen.stroke();
    },
  },
  body: {
    width: 90,
    height: 110,
    origin: { x: 0.5, y: 0.05 },
    paint: (pen) => blob(pen, '#4FB3E8', (p) => p.roundRect(8, 8, 74, 94, 28)),
  },
  arm: {
    width: 40,
    height: 90,
    origin: { x: 0.5, y: 0.85 },
    paint: (pen) => blob(pen, '#FFCFA3', (p) => p.roundRect(8, 8, 24, 74, 12)),
  },
};

/**
 * Slots name their pictures by the keys of `RECIPES`, and their bones by the names above them. The
 * first and last keys of the move are alike, so it ends in the pose it began with.
 */
const FIGURE: FigureData = {
  width: 150,
  height: 230,
  first: 'wave',
  bones: [
    { name: 'hip', x: 0, y: 0 },
    { name: 'neck', parent: 'hip', x: 0, y: 96 },
    { name: 'left', parent: 'hip', x: -38, y: 84, angle: -20 },
    { name: 'right', parent: 'hip', x: 38, y: 84, angle: 140 },
  ],
  slots: [
    { name: 'left', bone: 'left', picture: 'arm' },
    { name: 'right', bone: 'right', picture: 'arm' },
    { name: 'body', bone: 'hip', picture: 'body' },
    { name: 'head', bone: 'neck', picture: 'head' },
  ],
  moves: {
    wave: {
      seconds: 1,
      bones: {
        right: [{ t: 0 }, { t: 0.5, angle: 30 }, { t: 1 }],
        neck: [{ t: 0 }, { t: 0.5, angle: 6 }, { t: 1 }],
      },
    },
  },
};

/** The list of the folder 'demo'; its only page comes with it. */
export function demoPictures(): PictureList {
  const page = document.createElement('canvas');
  // The five pictures end at 717 and the tallest at 197; a new recipe must still fit into this one
  // row.
  page.width = 1024;
  page.height = 256;
  const pen = page.getContext('2d');
  if (!pen) throw new Error('this browser cannot paint');
  const pictures: Record<string, PictureEntry> = {};
  let x = 2;
  for (const [name, { paint, ...entry }] of Object.entries(RECIPES)) {
    const [w, h] = [entry.width * DENSITY, entry.height * DENSITY];
    pictures[name] = { ...entry, page: 0, x, y: 2, w, h };
    // Replaces the last transform instead of adding to it, so each recipe paints from its own
    // corner.
    pen.setTransform(DENSITY, 0, 0, DENSITY, x, 2);
    paint(pen);
    // Panel at 2, star at 139, head at 321: two clear pixels keep neighbours apart.
    x += w + 2;
  }
  // The canvas is copied out here, so all painting has to come before.
  return { folder: 'demo', pages: [page.toDataURL()], pictures, figures: { child: FIGURE } };
}
