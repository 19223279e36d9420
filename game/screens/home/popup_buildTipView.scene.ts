import { drawUi, person, UI } from '../../../art/index.ts';
import { block, screen } from '../../../workshop/kit/interface.ts';
import { area, component, picture, words } from '../../../workshop/kit/scene.ts';
import { MOTHER } from './buildView.scene.ts';

const { act, popup } = screen('popup_buildTipView');

const mother = person('woman', { ...MOTHER, mood: 'happy', acts: { animation: 'wave' } });

export default popup({
  title: '还差一点点',
  close: 'btnClick_close',
  guests: [{ who: mother, scale: 0.95 }],
  blocks: [
    block(190, {
      card: picture(
        drawUi('card', 190, 190),
        { at: [-155, 0] },
        {
          imgBuildItem: area([120, 120], { at: [0, 5], has: [component('Sprite')] }),
          lock: picture(drawUi('mark', 'lock'), { at: [78, -66], size: 62 }),
        },
      ),
      lbUnlock: words('', { letters: 48 }, { at: [110, 22], size: [300, 64] }),
      promise: words('就能建造它', { color: UI.soft }, { at: [110, -36] }),
    }),
    act('btnGo', 'primary', '去闯关', 'btnClick_go'),
  ],
});
