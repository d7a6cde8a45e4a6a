/** Ground out of which pieces can be cut: its outlines are clipped, and what is left stays solid. */
import * as Lib from 'clipper-lib';
import type { Point } from '../../../engine/core/geometry.ts';
import type { Body, World } from '../../../engine/physics/World.ts';
import { Component } from '../../../engine/scene/Component.ts';

const { Clipper, ClipType, PolyFillType, PolyType } = (Lib as unknown as { default?: typeof Lib }).default ?? Lib;

/** Crumbs smaller than this fall apart. */
const CRUMB = 900;
/** Corners nearer to each other than this are one. */
const FINE = 2;

export class PhysicsPolygonColliderEx_piecewise extends Component {
  private body: Body | undefined;
  private paths: Lib.Path[] = [];

  /** The ground's outlines, and those of hollows in it. */
  get outlines(): readonly { points: Point[]; isHollow: boolean }[] {
    return this.paths.map((path) => ({
      points: this._convertClipperPathToVecArray(path),
      isHollow: !Clipper.Orientation(path),
    }));
  }

  /** Fills the ground up again. */
  fill(world: World, points: readonly Point[], tag = 0): void {
    this.body?.remove();
    this.body = world.add(this.node, { kind: 'static', tag, friction: 0.2, shapes: [] });
    const path = this._convertVecArrayToClipperPath(points);
    this.paths = [Clipper.Orientation(path) ? path : path.reverse()];
    this.rebuild();
  }

  /** Cuts a convex piece out. */
  cut(points: readonly Point[]): void {
    const clipper = new Clipper();
    const left: Lib.Path[] = [];
    clipper.AddPaths(this.paths, PolyType.ptSubject, true);
    clipper.AddPath(this._convertVecArrayToClipperPath(points), PolyType.ptClip, true);
    clipper.Execute(ClipType.ctDifference, left, PolyFillType.pftNonZero, PolyFillType.pftNonZero);
    this.paths = Clipper.CleanPolygons(left, FINE).filter((path) => Math.abs(Clipper.Area(path)) > CRUMB);
    this.rebuild();
  }

  private rebuild(): void {
    this.body?.clearShapes();
    this.body?.addShapes(this.outlines.map(({ points }) => ({ chain: points, isLoop: true })));
  }

  _convertVecArrayToClipperPath(points: readonly Point[]): Lib.Path {
    return points.map(({ x, y }) => ({ X: x, Y: y }));
  }
  _convertClipperPathToVecArray(path: Lib.Path): Point[] {
    return path.map(({ X, Y }) => ({ x: X, y: Y }));
  }
}
