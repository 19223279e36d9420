import { drawUi } from '../../../art/index.ts';
import { component, group, picture } from '../../../workshop/kit/scene.ts';

export default group(
  { coin: picture(drawUi('coin', 24), { at: [0, 0], hidden: true }) },
  { size: [750, 1334], has: [component('popup_flyGoldView', { iconNode: [{ node: 'coin' }] })] },
);
