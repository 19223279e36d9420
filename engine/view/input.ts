// Fingers and the mouse, as the model knows them.

import { events } from '../events.ts';
import { stage } from '../stage.ts';
import { fingers } from '../touch.ts';
import { turnWheelAt } from '../widgets/scroll-view.ts';

/** A wheel may count lines or pages. */
const WHEEL_UNITS = [1, 30, 600];

/** Sends what touches the canvas to the stage. */
export function listen(canvas: HTMLCanvasElement): void {
  const down = new Set<number>();
  const place = ({ clientX, clientY }: MouseEvent) => {
    const box = canvas.getBoundingClientRect();
    return {
      x: ((clientX - box.left) / box.width) * stage.width,
      y: (1 - (clientY - box.top) / box.height) * stage.height,
    };
  };
  const cancelAll = () => {
    for (const id of down) fingers.cancel(id);
    down.clear();
  };

  const on = <E extends Event>(target: EventTarget, kinds: string, act: (event: E) => void) => {
    for (const kind of kinds.split(' ')) target.addEventListener(kind, event => act(event as E), { passive: false });
  };
  on<PointerEvent>(canvas, 'pointerdown', event => {
    if (event.button !== 0) return;
    canvas.setPointerCapture(event.pointerId); // the finger may leave the canvas and come back
    down.add(event.pointerId);
    fingers.start(stage.root, event.pointerId, place(event));
  });
  on<PointerEvent>(canvas, 'pointermove', event => {
    if (down.has(event.pointerId)) fingers.move(event.pointerId, place(event));
  });
  on<PointerEvent>(canvas, 'pointerup', event => {
    if (down.delete(event.pointerId)) fingers.end(event.pointerId, place(event));
  });
  on<PointerEvent>(canvas, 'pointercancel lostpointercapture', event => {
    if (down.delete(event.pointerId)) fingers.cancel(event.pointerId);
  });
  on<WheelEvent>(canvas, 'wheel', event => {
    const units = WHEEL_UNITS[event.deltaMode]! * (stage.height / canvas.getBoundingClientRect().height);
    turnWheelAt(place(event), event.deltaX * units, event.deltaY * units);
  });
  on(window, 'blur', cancelAll);
  on<KeyboardEvent>(window, 'keydown', event => events.emit('keyDown', event.key));

  // The page neither scrolls nor zooms, nothing on it is selected or dragged off, and a text field keeps its cursor.
  Object.assign(canvas.style, {
    touchAction: 'none',
    userSelect: 'none',
    webkitUserSelect: 'none',
    webkitTouchCallout: 'none',
  });
  on(canvas, 'mousedown contextmenu dragstart selectstart gesturestart wheel', event => event.preventDefault());
}
