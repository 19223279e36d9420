/*
 * Lays out the popup for a failed login, whose two buttons call `btnClick_cancel` and
 * `btnClick_ok` by name.
 */
import { person } from '../../../art/index.ts';
import { block, say, screen } from '../../../workshop/kit/interface.ts';

const { popup, press } = screen('popup_huaweiLoginView');
/**
 * Centres at -134 and 134 leave 16 between two such buttons.
 */
const half = { width: 252, height: 100 };

export default popup({
  title: '实名登录',
  guests: [{ who: person('policeman', { mood: 'happy', acts: { animation: 'wave' } }), scale: 0.95 }],
  blocks: [
    say('lbAsk', '登录没有成功，请再试一次'),
    block(104, {
      btnCancel: press('quiet', '取消', 'btnClick_cancel', { at: [-134, 0], ...half }),
      btnOK: press('primary', '登录', 'btnClick_ok', { at: [134, 0], ...half }),
    }),
  ],
});
