// The guard of a rich estate lets in only who lives there, and everybody says he does. The one who really does has forgotten which house.

import { person } from '../../../art/index.ts';
import { backdrop, conversation, DUEL, figure, group, picture, STRUCK } from '../../../workshop/kit/index.ts';
import { leftTalk, ON_LEFT, PAIR, rightTalk, VISITING, VISITOR } from './replyDuel.scene.ts';

export default conversation({
  id: 30922,
  name: '保安今天不好惹',
  title: '拦住混进小区的人',
  loses: { at: 'end', back: 'first' },
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    an_talk: { ...leftTalk('man'), who: 'an' },
    ke_talk: { ...rightTalk('man'), who: 'visitors' },
  },
  asks: 'ke_talk',
  replies: 'an_talk',
  lines: {
    '10001': ['an_talk', '别墅区，住这儿的才能进'],
    '10002': ['an_talk', '游泳池里坐满了，没一个是业主'],
    '10003': ['ke_talk', '小伙子，我住这儿，可我忘了是哪栋'],
    '10003_2': ['an_talk', '王总，您是第八栋，我送您'],
  },
  steps: [
    {
      asks: '我住九栋，快开门',
      replies: [
        ['只有八栋', '这里一共八栋', '第九栋，在，在图纸上'],
        ['您请进', '您请进，九栋往里走', '谢谢，游泳池也往里走吧'],
        ['几楼', '您住九栋几楼', '顶楼，能看见你'],
      ],
    },
    {
      asks: '我是来给业主送花的',
      replies: [
        ['根上带着土', '花是门口花坛拔的吧，根上还有土', '它，它是盆栽'],
        ['送给谁', '送给哪位', '送给开门的那位'],
        ['真香', '真香，进去吧', '你闻一下，收你五块'],
      ],
    },
    {
      asks: '我是这儿的狗，汪',
      replies: [
        ['这是兔耳朵', '这儿的狗，不长兔子耳朵', '汪，坏了，拿错了'],
        ['真乖', '真乖，进去吧', '汪，谢谢大哥，汪'],
        ['你主人呢', '你主人呢', '主人在里面喊我吃饭'],
      ],
    },
    {
      asks: '我车都开来了，还能有假',
      replies: [
        ['是购物车', '您这是超市的购物车', '它，它还没长大'],
        ['好车', '好车，请进', '小意思，投一块钱就能开'],
        ['停哪', '您停几号位', '生鲜区'],
      ],
    },
  ],
  game: {
    gate: picture(backdrop('village', 'evening')),
    villa: picture('icon:castle', { stands: [0, -250], size: 420 }),
    an: figure(person('policeman', { mood: 'neutral', slots: STRUCK, acts: DUEL }), ON_LEFT),
    visitors: group({
      r1: figure(
        person('man', {
          wears: 'suit',
          color: 'gold',
          hair: 'slick',
          slots: { gold: { look: 'sunglasses' } },
          acts: VISITOR,
        }),
        VISITING,
      ),
      r2: figure(
        person('man', {
          wears: 'hoodie',
          hair: 'messy',
          slots: { hua: { icon: 'tulip', at: 'handRight', size: 120 } },
          acts: VISITOR,
        }),
        VISITING,
      ),
      r3: figure(
        person('man', {
          wears: 'tshirt',
          color: 'brown',
          hair: 'short',
          slots: { er: { look: 'bunnyEarsHat' }, bone: { icon: 'bone', at: 'handRight', size: 100 } },
          acts: VISITOR,
        }),
        VISITING,
      ),
      r4: figure(
        person('oldWoman', {
          slots: { che: { icon: 'shopping-cart', at: 'handRight', size: 190, dy: 60 } },
          acts: VISITOR,
        }),
        VISITING,
      ),
    }),
  },
});
