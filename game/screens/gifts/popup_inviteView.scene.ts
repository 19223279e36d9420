import { drawIcon, drawUi, person } from '../../../art/index.ts';
import { block, say, screen } from '../../../workshop/kit/interface.ts';
import { group, picture, words } from '../../../workshop/kit/scene.ts';

const { act, knob, popup } = screen('popup_inviteView');
const BAR = 390;

export default popup({
  title: '邀请好友',
  close: 'btnClick_close',
  guests: [{ who: person('man', { color: 'orange', mood: 'joy', acts: { animation: 'wave' } }) }],
  blocks: [
    say('lbIndex', '一阶奖励', { letters: 40 }),
    block(190, {
      card: picture(
        drawUi('card', 196, 190, { chosen: true }),
        { at: [0, 0] },
        {
          iconNode: picture(drawIcon('unlocked'), { at: [0, 18], size: 84 }),
          lbCount: words('', { letters: 28 }, { at: [0, -54], size: [160, 40] }),
        },
      ),
    }),
    say('lbPro', '再邀请99个新人可获得奖励'),
    block(92, {
      proNode: group(
        {
          track: picture(drawUi('track', 120, 48), { at: [0, 0], size: [BAR, 48] }),
          imgPro: picture(drawUi('fill', 'video', 120, 38), {
            at: [5 - BAR / 2, 0],
            size: [BAR - 10, 38],
            anchor: [0, 0.5],
          }),
          lbPro2: words('', { letters: 28, color: '#ffffff' }, { at: [0, 0] }),
        },
        { at: [-55, 0] },
      ),
      btnRefresh: knob('replay', 'btnClick_refresh', { at: [206, 0] }, 'secondary'),
    }),
    block(104, {
      ...act('btnInvite', 'primary', '邀请', 'btnClick_invite').parts,
      ...act('btnGet', 'primary', '领取', 'btnClick_get').parts,
    }),
  ],
});
