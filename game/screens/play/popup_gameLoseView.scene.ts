/*
 * Describes the layout of the popup for a lost level: a line of text, two rows of two tiles and a
 * way back below. A tile names its component and handler itself, and the kind 'video' also puts a
 * film mark on it; replay is the only one without. The class popup_gameLoseView rearranges these
 * tiles when some are hidden.
 */
import { drawUi, type Kind, type PropName, person, UI } from '../../../art/index.ts';
import { block, filmMark, rimmed, screen } from '../../../workshop/kit/interface.ts';
import { component, group, picture, type Thing, words } from '../../../workshop/kit/scene.ts';

const { knob, popup } = screen('popup_gameLoseView');

/** A tall button: a picture over its words, and a film where it costs a video. */
const tile = (kind: Kind, what: PropName, name: string, handler: string, x: number): Thing =>
  picture(
    drawUi('button', kind, 268, 168),
    { at: [x, 0], has: [component('Button', { zoom: 0.94, clicks: [{ component: 'popup_gameLoseView', handler }] })] },
    {
      icon: picture(what, { at: [0, 24], size: 76 }),
      name: rimmed(name, kind, 34, { at: [0, -42] }),
      ...(kind === 'video' && { film: filmMark([96, 50]) }),
    },
  );

/**
 * Tiles are 268 wide and stand at -142 and 142, so their inner edges lie at -8 and 8, a space of
 * 16 like the gap between blocks. The class repeats 142 as COLUMN and 96 as LOWEST_TEXT, and takes
 * the parents of btnRevive and btnWhatWrong as its rows, so those two must stay in different
 * blocks.
 */
export default popup({
  title: '差一点！',
  kind: 'slate',
  gap: 16,
  guests: [{ who: person('beggar', { mood: 'cry', acts: { animation: 'cry' } }), scale: 1.05 }],
  blocks: [
    block(96, { lbText: words('你失败了', { letters: 42, overflow: 'growDown' }, { at: [0, 0], size: [540, 96] }) }),
    block(168, {
      btnRevive: tile('video', 'icon:red-heart', '复活', 'btnClick_revive', -142),
      btnReplay: tile('primary', 'icon:counterclockwise-arrows-button', '重玩', 'btnClick_replay', 142),
    }),
    block(168, {
      btnWhatWrong: tile('video', 'icon:magnifying-glass-tilted-left', '哪里错了', 'btnClick_whatWrong', -142),
      btnSkip: tile('video', 'icon:next-track-button', '跳过', 'btnClick_skip', 142),
    }),
  ],
  below: {
    btnBack: group(
      {
        modes: knob('modes', 'btnClick_back'),
        name: words('关卡', { letters: 28, color: UI.paper }, { at: [0, -70] }),
      },
      { at: [0, -70] },
    ),
  },
});
