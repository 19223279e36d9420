import { path, rect } from '../../../art/draw.ts';
import { drawing } from '../../../art/index.ts';
import { backdrop } from '../../../workshop/kit/index.ts';
import { matchGirl } from './matchGirl.scene.ts';

/** A wall under a snowed-in roof. */
const house = drawing(
  () =>
    rect(0, 20, 900, 440, '#5f5478') +
    [130, 210, 290, 370].map(y => rect(0, y, 900, 4, '#534a6b')).join('') +
    path('M0 0H900V70Q850 110 800 74T690 78T560 72T430 80T300 72T170 80T60 74T0 76Z', '#dfe9fa'),
  () => ({ x: 0, y: 0, width: 900, height: 460 }),
);

export default matchGirl({
  sounds: { strikes: { sound: 'scratch' } },
  id: 30982,
  name: '火柴女孩不怕冷',
  title: '别让女孩冻僵',
  street: backdrop('village', 'night'),
  house,
  lamp: 'icon:red-paper-lantern',
  lampAt: { at: [10, -560], size: 140 },
  wood: 'haystack',
  leaves: 'icon:maple-leaf',
  warms: {
    1: ['灯笼', '灯笼抱怀里，像抱了个包子', '灯笼漏风，包子凉了'],
    2: ['月亮', '月亮你下来，咱俩挤挤', '它太弯，老戳我'],
    3: ['稻草', '划根火柴点稻草，像过年', '烧完了，年也过完了'],
    4: ['手机', '喂，是太阳吗，几点上班', '它说早上六点'],
    5: ['雪堆', '雪堆里掏个洞，我就是小熊', '小熊要冬眠，我可不能睡'],
    6: ['枫叶', '贴满枫叶，我是一棵小树', '风一吹，我就秃了'],
    7: ['坛子', '一坛姜汤，辣得我想脱外套', '还没脱，又冷了'],
    8: ['热饮', '热可可，一口下去耳朵都化了', '耳朵化了，鼻子又冻上了'],
  },
  cold: { 9: '壶嘴挂着冰，我咋没看见', 10: '冰可乐，喝完像吞了块冰' },
});
