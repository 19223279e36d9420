// A page that plays: the stage fills it, frame by frame.

import { assets } from '../assets.ts';
import { audio } from '../audio.ts';
import { clock } from '../clock.ts';
import { events } from '../events.ts';
import { stage } from '../stage.ts';
import { storage } from '../storage.ts';
import { EditBox } from '../widgets/edit-box.ts';
import { webFiles } from './files.ts';
import { playFrames } from './frames.ts';
import { listen } from './input.ts';
import { webSpeaker } from './sound.ts';
import { pageTextField } from './text-field.ts';
import { View } from './view.ts';

/** More pixels than this for a page's pixel cost time that nobody sees. */
const SHARPEST = 2;

/** Shows the stage in `parent`, clear of the rounded corners and notches of the device, and keeps it running. */
export async function run(
  parent: HTMLElement,
  { files = '.', background = '#ffffff' }: { files?: string; background?: string } = {},
): Promise<{ readonly view: View }> {
  const frame = document.createElement('div');
  const canvas = document.createElement('canvas');
  const edges = ['top', 'right', 'bottom', 'left'].map(side => `env(safe-area-inset-${side}, 0px)`);
  Object.assign(frame.style, { position: 'absolute', inset: edges.join(' '), overflow: 'hidden' });
  Object.assign(canvas.style, { display: 'block', width: '100%', height: '100%' });
  frame.append(canvas);
  parent.append(frame);

  assets.files = webFiles(files);
  assets.pictures = 'webp';
  audio.speaker = webSpeaker();
  try {
    storage.store = localStorage ?? storage.store; // Firefox has none where its settings say so
  } catch {} // a browser that remembers nothing: the game forgets when the page closes
  const sizeInPixels = () => {
    const sharpness = Math.min(SHARPEST, devicePixelRatio);
    return [frame.clientWidth, frame.clientHeight].map(length => Math.max(1, Math.round(length * sharpness))) as [
      number,
      number,
    ];
  };
  [canvas.width, canvas.height] = sizeInPixels();
  const hasMouse = matchMedia('(any-pointer: fine)').matches; // such a window may be drawn to a monitor with larger pixels
  const view = await View.on(canvas, background, hasMouse ? 1 : devicePixelRatio);

  let pixelRatio = devicePixelRatio;
  const fillWindow = () => {
    const { clientWidth: width, clientHeight: height } = frame;
    if (!width || !height) return; // a hidden page keeps its size
    pixelRatio = devicePixelRatio;
    stage.fit(width, height);
    view.resize(...sizeInPixels());
  };
  const sizes = new ResizeObserver(() => {
    fillWindow();
    view.draw(); // a resized canvas is empty until it is drawn
  });
  fillWindow();
  sizes.observe(frame);

  document.fonts.addEventListener('loadingdone', () => view.redraw());
  listen(canvas);
  EditBox.field = pageTextField(frame);

  clock.device = Date.now;
  playFrames({
    draw() {
      if (devicePixelRatio !== pixelRatio) fillWindow(); // on another monitor a window may keep its size
      view.drawWhole();
    },
  });
  document.addEventListener('visibilitychange', () => events.emit(document.hidden ? 'hidden' : 'shown'));
  return { view };
}
