// A television show brings lost relatives together: the chicken finds a dinosaur, and the host a banana. All of it is true.

import { rect } from '../../../art/draw.ts';
import { drawing, type PropName, person } from '../../../art/index.ts';
import type { VoiceName } from '../../../art/sound/index.ts';
import { type Art, backdrop, figure, group, picture, portrait, words } from '../../../workshop/kit/index.ts';
import { placing } from './placing.scene.ts';

const [ACROSS, DOWN, TOP] = [244, 178, 190];
const sofa = drawing(
  () =>
    rect(0, 16, 226, 104, '#8f6ad0', 24) + rect(14, 26, 198, 62, '#a98be0', 16) + rect(0, 76, 226, 48, '#6b48a8', 18),
  () => ({ x: 0, y: 10, width: 226, height: 118 }),
);
const HOST = portrait(person('clerk', { mood: 'joy' }));

const lost = <const Id extends number>(
  id: Id,
  seeker: Art | PropName,
  whose: string,
  name: string,
  icon: PropName,
  voice: VoiceName,
  lifted: string,
  says: string,
) => {
  const [x, y] = [(((id - 1) % 3) - 1) * ACROSS, TOP - Math.floor((id - 1) / 3) * DOWN];
  return {
    seeker,
    whose,
    id,
    name,
    icon,
    at: [x + 52, y + 14] as const,
    size: 100,
    voice,
    head: [-104, 58] as const,
    lifted,
    says,
    tip: `拖动${name}给${whose}`,
  };
};
const KIN = [
  lost(1, 'icon:chicken', '鸡', '霸王龙', 'icon:t-rex', 'woman', '我后来飞不动，改下蛋了', '爷爷，您手还是那么短'),
  lost(2, 'icon:hippopotamus', '河马', '鲸鱼', 'icon:whale', 'man', '泡个澡，一泡五千万年', '说好泡一会儿，你咋不上来'),
  lost(3, 'icon:spider', '蜘蛛', '蝎子', 'icon:scorpion', 'woman', '我也八条腿，不会织毛衣', '快数数，你也八条腿'),
  lost(4, 'icon:snail', '蜗牛', '章鱼', 'icon:octopus', 'boy', '我把房子卖了，下海了', '哥，你房子呢'),
  lost(5, 'icon:horse', '马', '犀牛', 'icon:rhinoceros', 'man', '脚趾单数的，都是自家人', '你这衣服，几年没换了'),
  lost(6, 'icon:potato', '土豆', '番茄', 'icon:tomato', 'girl', '我妹爱晒太阳，我爱埋着', '咱俩分开长，薯条里见'),
  lost(7, 'icon:strawberry', '草莓', '玫瑰', 'icon:rose', 'woman', '她好吃，我好看', '姐，你身上的刺哪来的'),
  lost(8, 'icon:jellyfish', '水母', '珊瑚', 'icon:coral', 'girl', '我不爱动，它不爱家', '我飘遍全世界，你还在这'),
  lost(9, HOST, '主持人', '香蕉', 'icon:banana', 'man', '咱俩有一半一样，真的', '节目先停一下，我打个电话'),
] as const;

export default placing({
  id: 29769,
  name: '谁和谁是亲戚',
  title: '帮它们找到亲戚',
  levelType: '动脑',
  view: { at: [0, 101], width: 740 },
  cardVoice: 'man',
  bubbles: { host: { at: [0, -296], voice: 'man' } },
  lines: {
    start: ['host', '认亲大会，验过血的才能上'],
    win: ['host', '妈，咱家是不是姓香'],
    win2: ['host', '她说怪不得我爱弯着腰'],
  },
  vain: { else: ['host', '验过了，不是一家'] },
  behind: {
    studio: picture(backdrop('stage')),
    sofas: group(
      Object.fromEntries(
        KIN.map(({ id, seeker, whose, at: [x, y] }) => [
          `sofa${id}`,
          group(
            {
              sofa: picture(sofa, { at: [0, -14] }),
              seeker: picture(seeker, { at: [-52, 16], size: 96 }),
              name: words(whose, { letters: 24, color: '#ffffff' }, { at: [-52, -52] }),
            },
            { at: [x - 52, y - 14] },
          ),
        ]),
      ),
    ),
    hostSk: figure(
      person('clerk', {
        wears: 'suit',
        color: 'purple',
        mood: 'happy',
        acts: { at_9: { motion: 'still', mood: 'shocked' }, at_win: { motion: 'phone', mood: 'worried' } },
      }),
      {
        at: [0, -610],
        scale: 0.62,
      },
    ),
  },
  cards: KIN,
});
