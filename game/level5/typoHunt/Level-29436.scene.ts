// A husband has written three thousand characters about one slice of cake. She asks for the page about the pizza.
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
    '检【计→讨】书',
    '亲爱的老【波→婆】：',
    '昨天我【俞→偷】吃了你的蛋【羔→糕】，我【探→深】刻认识到了错【吴→误】。',
    '第一，我不该半【液→夜】起床。第二，我不该开冰【相→箱】。',
    '第三，我不该说是【猎→猫】吃的，我们家没有猫。',
    '第四，我不该在检讨书上【商→滴】口水。',
    '第五，我不该把草莓也吃了，一共七【棵→颗】。',
    '第六，我不该舔盒子，盒子里真的什么都没有了。',
    '我保【正→证】以后什么都分你一【伴→半】。如果再【返→犯】，就【冼→洗】一个月碗。',
    '最后还想说一句：',
    '【□→蛋糕真好吃】',
  ],
  says: [
    '检讨，我没敢计较',
    '老婆，一急就起波浪',
    '偷吃，当时旁边没人',
    '蛋糕，米是我吃掉的',
    '深刻，手伸得也很深',
    '错误，言字旁，我不敢吭声',
    '半夜，流的口水是液体',
    '冰箱，我俩看了很久',
    '猫，它连门都没进过',
    '滴口水，纸都湿了三张',
    '七颗，我含着泪数的',
    '保证，这回是正经的',
    '分一半，大的那半',
    '再犯，反正先不犯',
    '洗碗，少一点水也不行',
  ],
  gaps: ['yu_touchBox_f29436:show_1'],
  gapTips: ['长按最后一行的空格'],
  wrong: ['这个字没错，写了三千个呢', '也没错，手已经抬不起来了', '重写吧，这次五千字'],
  bubbles: { talkEnd: { at: [150, 60], tail: 'right', voice: 'woman' } },
  lines: {
    start: ['', '吃了一块蛋糕，写了三千字'],
    hold: ['', '按住别松，这句得憋一会儿'],
    show_1: ['', '这句我憋了三千字'],
    end: ['talkEnd', '蛋糕写完了，该写披萨那块了'],
  },
  messageAt: [-60, -625],
  element: { plate: picture('plate', { at: [310, -615], size: 110 }) },
  endPage: ending,
  game: { place: picture(backdrop('kitchen', 'night')) },
});
