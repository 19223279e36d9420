// A husband has written three thousand characters about one slice of cake. Put right, his slips confess to the pizza too.
// The thing that he really wants to say comes last.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { typoHuntScene } from './typoHunt.scene.ts';

const ending = {
  room: picture(backdrop('kitchen', 'evening')),
  wife: figure(
    person('woman', {
      wears: 'pyjamas',
      hair: 'bun',
      mood: 'smug',
      slots: { pizza: { icon: 'pizza', at: 'handLeft', size: 110 } },
      acts: { animation: 'still' },
    }),
    { at: [170, -480] },
  ),
  husband: figure(
    person('man', {
      wears: 'pyjamas',
      mood: 'worried',
      slots: { pen: { icon: 'pencil', at: 'handRight', size: 90 } },
      acts: { animation: 'write' },
    }),
    { at: [-170, -480] },
  ),
};

export default typoHuntScene({
  id: 29436,
  name: '长长的检讨书',
  title: '改好老公的检讨书',
  levelType: '找茬',
  view: { at: [0, -125], width: 700, of: ending },
  text: [
    '检讨书',
    '亲爱的老婆：',
    '我不该吃蛋糕，【坏→还】是半夜吃的。',
    '我【友→有】罪，闹钟是【咋→昨】晚定的。【夭→天】还没亮，我就蹲在冰箱前了。',
    '猫可以作证，【挪→那】时它在场，虽然我们家没有猫。蛋糕就一小【快→块】，我吃了八口。',
    '我【坡→披】着你的睡衣，求菩【撒→萨】别让你醒，他【地→也】没拦我。真【提→是】草莓先看【找→我】的。',
    '以后再不【愉→偷】嘴，【乞→吃】饭只吃半碗，你说【约→的】都对，原谅我【牙→呀】。',
    '最后还想说一句：',
    '蛋糕《好~真》《真~好》吃。',
  ],
  says: [
    '还是半夜，那会儿最香',
    '我有罪，草莓也有份',
    '昨晚，咋能怪闹钟呢',
    '天没亮，冰箱是亮的',
    '那时，它挪都没挪一下',
    '一小块，吃得快就不算',
    '披着，带圆点那件，显瘦',
    '菩萨，手一撒叉子掉了',
    '他也没拦，估计也馋',
    '是草莓，它红着脸看我',
    '看我，不是找我，是盯我',
    '偷嘴，那会儿可愉快了',
    '吃饭，乞求别扣肉',
    '你说的，勺子我都放下了',
    '原谅我呀，牙上还有奶油',
  ],
  turnsBy: 'left',
  wrong: ['别改它，三千字里它最工整', '这个也对，我手都抬不起来了', '重写吧，这次五千字'],
  bubbles: { talkEnd: { at: [150, 60], who: 'wife', tail: 'right' } },
  lines: {
    start: ['', '吃了一块蛋糕，写了三千字'],
    odd: ['', '最后一句，我激动得手抖了'],
    inOrder: ['', '这句我憋了三千字'],
    end: ['talkEnd', '昨天那块披萨，也写三千字'],
  },
  messageAt: [-60, -625],
  element: { plate: picture('plate', { at: [310, -615], size: 110 }) },
  endPage: ending,
  game: { place: picture(backdrop('kitchen', 'night')) },
});
