import { component, group, TIP_SIZE } from '../../workshop/kit/scene.ts';

/** Shows any level's tip picture: the popup names the first child like the file. */
export default group(
  { picture: group({}, { size: TIP_SIZE, has: [component('Sprite')] }) },
  { has: [component('ZovivLevelTips', { folder: 'cf20000' })] },
);
