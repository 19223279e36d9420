import { drawIcon, person } from '../../../art/index.ts';
import { block, screen, show } from '../../../workshop/kit/interface.ts';
import { words } from '../../../workshop/kit/scene.ts';

const { popup, press } = screen('popup_reloadView');
const look = { width: 500 };

export default popup({
  title: '网络开小差',
  kind: 'slate',
  guests: [{ who: person('clerk', { mood: 'worried', acts: { animation: 'think' } }) }],
  blocks: [
    show('plug', drawIcon('satellite-antenna'), 130),
    block(100, { lbText: words('', { letters: 34 }, { at: [0, 0], size: [400, 100] }) }), // breaks after the comma
    block(104, {
      btnReload: press('primary', '重新加载', 'btnClick_reload', look),
      btnReStart: press('primary', '重启游戏', 'btnClick_restart', { ...look, hidden: true }),
      btnClose: press('secondary', '知道了', 'btnClick_close', { ...look, hidden: true }),
    }),
  ],
});
