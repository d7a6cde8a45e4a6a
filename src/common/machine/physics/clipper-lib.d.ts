/** The part of clipper-lib that digging uses; the package brings no types. */
declare module 'clipper-lib' {
  // Clipper calculates in whole numbers, so fractional coordinates have to be scaled up and
  // rounded first, and results scaled down.
  export interface IntPoint {
    X: number;
    Y: number;
  }
  export type Path = IntPoint[];
  export const PolyType: { ptSubject: number; ptClip: number };
  export const ClipType: { ctDifference: number };
  export const PolyFillType: { pftNonZero: number };
  export class Clipper {
    AddPath(path: Path, type: number, isClosed: boolean): boolean;
    AddPaths(paths: Path[], type: number, isClosed: boolean): boolean;
    /**
     * The result replaces what `solution` held; the return value only tells whether clipping
     * succeeded.
     */
    Execute(clip: number, solution: Path[], subjectFill: number, clipFill: number): boolean;
    static CleanPolygons(paths: Path[], distance: number): Path[];
    /**
     * Signed by winding: holes in a solution count against their outlines.
     */
    static Area(path: Path): number;
    static Orientation(path: Path): boolean;
  }
}
