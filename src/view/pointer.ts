/** Brings fingers, mouse and wheel to the game, and keeps the browser's own gestures away from it. */
import type { Point } from '../engine/core/geometry.ts';
import type { TouchDispatcher } from '../engine/input/TouchDispatcher.ts';

export interface PointerOptions {
  /** The element that takes the touches; it fills the window. */
  surface: HTMLElement;
  touch: TouchDispatcher;
  /** The place under a point of the window, in design units around the middle. */
  placeOf(clientX: number, clientY: number): Point;
  /** Called inside every touch, at its start and when a finger was lifted: some things are only allowed there. */
  onTouch(isLifted: boolean): void;
}

/** Wheel units of one notch, and the pixels and lines that browsers report for it. */
const NOTCH = { units: 1000, pixels: 100, lines: 3 };
/** Pinching on a touchpad arrives as tiny wheel steps with the control key. */
const PINCH = 10;

export function listenToPointers({ surface, touch, placeOf, onTouch }: PointerOptions): void {
  const down = new Set<number>();

  // a mouse that leaves the window while it holds something stays at the edge, where a finger would end too
  const within = (value: number, size: number) => Math.min(Math.max(value, 0), size);
  const send = (phase: 'start' | 'move' | 'end' | 'cancel', { pointerId, clientX, clientY }: PointerEvent) => {
    const place = placeOf(within(clientX, surface.clientWidth), within(clientY, surface.clientHeight));
    touch.push({ id: pointerId, phase, ...place });
  };
  const lift = (phase: 'end' | 'cancel', event: PointerEvent) => {
    if (down.delete(event.pointerId)) send(phase, event);
  };

  surface.addEventListener('pointerdown', (event) => {
    onTouch(false);
    if (event.button !== 0) return;
    // moves go on arriving when the finger leaves the element
    surface.setPointerCapture(event.pointerId);
    down.add(event.pointerId);
    send('start', event);
  });
  surface.addEventListener('pointermove', (event) => {
    if (down.has(event.pointerId)) send('move', event);
  });
  surface.addEventListener('pointerup', (event) => {
    lift('end', event);
    if (event.pointerType === 'mouse') onTouch(true);
  });
  // iPhones allow what a tap may do only here
  surface.addEventListener('touchend', () => onTouch(true));
  surface.addEventListener('pointercancel', (event) => lift('cancel', event));
  surface.addEventListener('lostpointercapture', (event) => lift('cancel', event));

  surface.addEventListener(
    'wheel',
    (event) => {
      event.preventDefault();
      const notch = event.deltaMode === WheelEvent.DOM_DELTA_PIXEL ? NOTCH.pixels : NOTCH.lines;
      const isPinch = event.ctrlKey && Math.abs(event.deltaY) < notch / 2;
      const scroll = (-event.deltaY / notch) * NOTCH.units * (isPinch ? PINCH : 1);
      if (scroll) touch.push({ id: -1, phase: 'wheel', ...placeOf(event.clientX, event.clientY), scroll });
    },
    { passive: false },
  );
  // what style sheets cannot forbid: menus, and on iPhones the loupe, double taps and pinching
  for (const gesture of ['contextmenu', 'touchstart', 'gesturestart', 'dblclick', 'dragstart']) {
    surface.addEventListener(gesture, (event) => event.preventDefault(), { passive: false });
  }
}
