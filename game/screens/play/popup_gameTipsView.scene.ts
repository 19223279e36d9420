/*
 * Describes the layout of the picture tip: an empty contentNode, which the class fills once a
 * prefab has loaded, in a block as high as TIP_SIZE says. Both ways out resume the game.
 */
import { person } from '../../../art/index.ts';
import { block, screen } from '../../../workshop/kit/interface.ts';
import { group, TIP_SIZE } from '../../../workshop/kit/scene.ts';

const { act, popup } = screen('popup_gameTipsView');

export default popup({
  title: '提示',
  close: 'btnClick_close',
  guests: [
    {
      who: person('oldWoman', {
        mood: 'joy',
        slots: { lamp: { icon: 'light-bulb', at: 'handRight' } },
        acts: { animation: 'wave' },
      }),
    },
  ],
  blocks: [
    block(TIP_SIZE[1], { contentNode: group({}, { size: TIP_SIZE }) }),
    act('btnOk', 'primary', '知道了', 'btnClick_ok'),
  ],
});
