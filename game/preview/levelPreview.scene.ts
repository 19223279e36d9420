// The preview of a level: its buttons lie where a level has nothing, or beside it in a wide window.

import { drawUi, UI } from '../../art/index.ts';
import { BESIDE, ground, screen, wings } from '../../workshop/kit/interface.ts';
import { component, group, type Place, picture, type Thing, window, words } from '../../workshop/kit/scene.ts';

/**
 * The handler names given to knob, press and tapped are plain strings such as 'prev' or
 * 'closeTips'. They belong to the Game component that sits on the root at the end of the scene, so
 * renaming one here means renaming it there too.
 */
const { knob, press, tapped } = screen('Game');

const small = { scale: 0.8 };
/**
 * The knobs stand 74 apart from x 206: place(0) lies at 206 and place(3) at 428, which ends the
 * row before the two wide buttons at 556 and 674.
 */
const place = (i: number): Place => ({ at: [206 + i * 74, -46], ...small });
/**
 * The EditBox sits on the outer node, because that is the one found by name, as in live('Editbox
 * Level'). The label inside is 20 narrower than the frame, so a field of 150 leaves 130 for its
 * words. Eight characters are enough for a level such as -29908 and for a colour of six digits.
 */
const field = (at: readonly [number, number], placeholder: string, width: number): Thing =>
  picture(
    drawUi('field', 120, 88),
    { at, size: [width, 70], has: [component('EditBox', { placeholder, maxLength: 8 })] },
    { text: words('', { letters: 28 }, { at: [0, 0], size: [width - 20, 40] }) },
  );

/**
 * Held to the top left corner of the stage, so x counts from the left edge and a negative y goes
 * down from the top.
 */
const operation = group(
  {
    'Editbox Level': field([84, -43], '-29908', 150),
    'Button Prev': knob('back', 'prev', place(0)),
    'Button Next': knob('next', 'next', place(1)),
    'Button Jump': knob('search', 'jump', place(2)),
    'Button Again': knob('replay', 'again', place(3)),
    'Button Tips': press('secondary', '提示', 'tips', { at: [556, -43], width: 110, height: 76, letters: 30 }),
    'Button Answer': press('secondary', '答案', 'answer', { at: [674, -43], width: 110, height: 76, letters: 30 }),
  },
  { anchor: [0, 1], has: [component('EdgeAlign', { top: 0, left: 0, to: 'stage' })] },
);

/**
 * Each row is the node's name, the words on it and its handler. The order is the order on the
 * screen: row i lies at y = -90 * i, so the six rows reach down to -450 and the colour field
 * follows at -540. A further row moves that field down by itself.
 */
const TOOLS = [
  ['Button SwitchSpe', '辅助线', 'switchSpe'],
  ['Button SwitchUI', '隐藏按钮', 'switchUI'],
  ['Button SwitchBackground', '换背景色', 'switchBackground'],
  ['Button UploadBackground', '换背景图', 'uploadBackground'],
  ['Button WrongHere', '哪里错了', 'wrongHere'],
  ['Button GetLevelAnswer', '打印答案', 'logAnswer'],
] as const;
/** Slides in from the right. */
const tools = group({
  Edge: group(
    {
      Button: knob('gear', 'slidePanel', { at: [-46, -150], ...small }),
      Layout: group(
        {
          ...Object.fromEntries(
            TOOLS.map(([name, text, handler], i) => [
              name,
              press('secondary', text, handler, { at: [0, -i * 90], width: 240, height: 80, letters: 30 }),
            ]),
          ),
          'Editor BackgroundColor': field([0, -TOOLS.length * 90], 'F5EBCF', 240),
        },
        { at: [150, -150] },
      ),
    },
    { anchor: [1, 1], has: [component('EdgeAlign', { top: 0, right: 0, to: 'stage' })] },
  ),
});

// ---- what is in the way on a phone ---------------------------------------------------------------------

const zone = (x: number, y: number, width: number, height: number) =>
  ground(UI.wrong, { at: [x, y], size: [width, height], opacity: 70 });
/**
 * Seven lines down, from x -300 to 300, and seven across, from y -600 to 600. For i = 0 the test
 * on i fails, which gives the two middle lines the stronger opacity of 220.
 */
const rulers = Object.fromEntries(
  [-3, -2, -1, 0, 1, 2, 3].flatMap(i => [
    [`down${i}`, ground(UI.secondary, { at: [i * 100, 0], size: [2, 1334], opacity: i ? 90 : 220 })],
    [`across${i}`, ground(UI.secondary, { at: [0, i * 200], size: [750, 2], opacity: i ? 90 : 220 })],
  ]),
);

// ---- panels --------------------------------------------------------------------------------------------

/** `path`: where it lies. */
const scrolled = (path: string, [width, height]: readonly [number, number]) =>
  window(
    [width, height],
    {
      Layout: group(
        { Text: words('', { letters: 30, overflow: 'growDown' }, { size: [width - 20, 40] }) },
        { at: [0, height / 2], size: [width, 0], anchor: [0.5, 1], has: [component('Layout', { kind: 'column' })] },
      ),
    },
    { has: [component('ScrollView', { vertical: true, content: { node: `${path}/ScrollView/Layout` } })] },
  );

/**
 * Container is empty here and receives the level while the page runs. The zones end at the edges
 * of the 750 by 1334 page: the top one has its middle at 597 and half its height is 70, which
 * makes 667, half of 1334. The path given to scrolled repeats where the panel stands in this tree,
 * so moving or renaming Toast or WrongPanel needs the same change in that string, or the
 * ScrollView no longer points at its Layout.
 */
export default group(
  {
    'Sprite Background': ground('#ffffff', { tint: BESIDE }),
    Container: group({}),
    ...wings(),
    Specification: group({
      host: group(
        {
          top: zone(0, 597, 750, 140),
          left: zone(-310, 397, 130, 260),
          right: zone(310, 397, 130, 260),
          capsule: zone(275, 602, 200, 130),
        },
        { hidden: true },
      ),
      rulers: group(rulers, { hidden: true }),
    }),
    Operation: operation,
    Tools: tools,
    Toast: picture(
      drawUi('panel', 640, 190),
      { at: [0, 420], hidden: true },
      { ScrollView: scrolled('Toast', [560, 110]), Close: knob('close', 'closeToast', { at: [300, 70], ...small }) },
    ),
    Popup: group({
      TipsPanel: picture(
        drawUi('panel', 500, 400),
        { at: [0, 0], hidden: true, has: [tapped('closeTips')] },
        { Content: group({}) },
      ),
      RevivePanel: picture(
        drawUi('panel', 560, 300),
        { at: [0, 0], hidden: true },
        {
          Text: words('', { letters: 34 }, { at: [0, 60], size: [480, 110] }),
          Revive: press('primary', '复活', 'revive', { at: [-125, -60], width: 220, height: 92 }),
          Cancel: press('quiet', '重来', 'again', { at: [125, -60], width: 220, height: 92 }),
        },
      ),
      WrongPanel: picture(
        drawUi('panel', 640, 300),
        { at: [0, 0], hidden: true, has: [tapped('closeWrong')] },
        { ScrollView: scrolled('Popup/WrongPanel', [580, 220]) },
      ),
    }),
  },
  { size: [750, 1334], has: [component('Game')] },
);
