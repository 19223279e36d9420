import { dot, rect } from '../../../art/draw.ts';
import { drawing, drawUi, person, UI } from '../../../art/index.ts';
import { goldCounter } from '../../../workshop/kit/gold.ts';
import { atEdges, block, screen } from '../../../workshop/kit/interface.ts';
import { component, group, picture, words } from '../../../workshop/kit/scene.ts';

const { act, knob, popup, press } = screen('popup_gameWinView');

const COLOURS = ['#ffc83d', UI.rose, UI.secondary, UI.video, UI.paper];
const SNIPS = 34;
/** Snips of paper from one edge of the window to the other. */
const confetti = drawing(
  () =>
    Array.from({ length: SNIPS }, (_, i) => {
      const colour = COLOURS[i % COLOURS.length]!;
      const snip = i % 3 ? rect(-9, -5, 18, 11, colour, 3) : dot(0, 0, 7, colour);
      return `<g transform="translate(${(i * 197) % 740} ${(i * 131) % 560}) rotate(${i * 47})">${snip}</g>`;
    }).join(''),
  () => ({ x: -10, y: -10, width: 760, height: 580 }),
);

const happy = (who: 'woman' | 'man' | 'girl') => person(who, { mood: 'joy', acts: { animation: 'happy' } });
const under = (sign: 'replay' | 'modes' | 'share', name: string, handler: string) =>
  group(
    { [sign]: knob(sign, handler), name: words(name, { letters: 28, color: '#ffffff' }, { at: [0, -70] }) },
    { size: [170, 150] },
  );

export default popup({
  title: '过关啦！',
  kind: 'rose',
  festive: true,
  guests: [
    { who: happy('man'), x: -205, scale: 0.95 },
    { who: happy('girl'), x: 205, scale: 1.05, waist: 420 },
    { who: happy('woman'), scale: 1.15 },
  ],
  above: {
    winEffect: picture(confetti, {
      at: [0, 60],
      hidden: true,
      has: [component('NodeAnimation', { size: 14, seconds: 3 })],
    }),
  },
  beside: {
    head: group(
      { gold: goldCounter({ at: [-234, -80] }) },
      { size: [750, 0], anchor: [0.5, 1], has: atEdges({ top: 0 }) },
    ),
  },
  blocks: [
    block(200, {
      lbEnd: words('', { letters: 38 }, { at: [0, 0], size: [520, 180] }),
      buildNode: group(
        {
          card: picture(
            drawUi('card', 190, 200),
            { at: [-165, 0] },
            { imgBuildItem: group({}, { size: [120, 120], has: [component('Sprite')] }) },
          ),
          lbBuildUnlock: words('', { letters: 32 }, { at: [105, 42], size: [330, 44] }),
          imgBuildPro2: picture(drawUi('track', 320, 48), { at: [105, -24] }),
          imgBuildPro: picture(drawUi('fill', 'video', 310, 38), { at: [105, -24], has: [] }),
          lbBuildPro: words('', { letters: 28, color: '#ffffff' }, { at: [105, -24] }),
          lbBuildStories: words('剧情里过的也算', { letters: 24, color: UI.soft }, { at: [105, -72], hidden: true }),
          lbBuildDoneName: words('', { letters: 46 }, { at: [105, 50] }),
          btnGotoBuild: press('secondary', '去建造', 'btnClick_gotoBuild', { at: [105, -38], width: 300, height: 96 }),
          gotoBuildRedNode: picture(drawUi('badge', 20), { at: [245, 2] }),
        },
        { hidden: true },
      ),
    }),
    block(112, {
      ...act('btnNext', 'primary', '下一关', 'btnClick_next', { height: 112, letters: 48 }).parts,
      ...act('btnLeave', 'primary', '收工', 'btnClick_back', { height: 112, letters: 48, hidden: true }).parts,
    }),
  ],
  below: {
    others: group(
      {
        btnReplay: under('replay', '重玩', 'btnClick_replay'),
        btnBack: under('modes', '关卡', 'btnClick_back'),
        btnShare: under('share', '分享录屏', 'btnClick_share'),
      },
      { at: [0, -92], has: [component('Layout', { kind: 'row' })] },
    ),
  },
});
