// A witch sells a remedy for every wish, and all of them are simple things. Her mother comes last, with a cold, and prescribes hot water.

import { person } from '../../../art/index.ts';
import { backdrop, conversation, DUEL, figure, group, hearts, picture, STRUCK } from '../../../workshop/kit/index.ts';
import { leftTalk, ON_LEFT, PAIR, rightTalk, VISITING, VISITOR } from './replyDuel.scene.ts';

export default conversation({
  id: 29595,
  name: '又有人上门了',
  title: '给客人开对药方',
  loses: { at: 3, inTheEnd: true },
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    wu_talk: { ...leftTalk('woman', 190), who: 'wu' },
    ke_talk: { ...rightTalk('man'), who: 'visitors' },
  },
  asks: 'ke_talk',
  replies: 'wu_talk',
  lines: {
    '10001': ['wu_talk', '千年女巫，包治百病，其实就一口锅'],
    '10002': ['ke_talk', '退钱，我现在会打嗝，还会发光'],
    '10003': ['wu_talk', '妈，您感冒了，来一瓶千年神药'],
    '10003_2': ['ke_talk', '神什么药，多喝热水'],
  },
  steps: [
    {
      asks: '女巫，我想变高',
      replies: [
        ['小板凳', '这是登天神器，四条腿的，站上去', '哇，真高了，看见我家屋顶了'],
        ['长高药水', '喝了它，三天长一米', '头顶着云了，我怎么回家'],
        ['拉一拉', '来，我拉你一下', '胳膊长了，没让你拉胳膊'],
      ],
    },
    {
      asks: '我想让老公听我说话',
      replies: [
        ['关掉电视', '咒语就一句，先关电视，再开饭', '他，他转过头来了'],
        ['变大耳朵', '让他长一对大耳朵', '耳朵是大了，还是没听'],
        ['变喇叭', '给你一个大喇叭', '邻居都听见了，就他没听见'],
      ],
    },
    {
      asks: '我想要很多很多朋友',
      replies: [
        ['带瓜子出门', '带包瓜子，去村口树下坐着', '才坐下，来了九个，还问我工资'],
        ['变出十个', '我给你变十个', '他们长得都跟我一样'],
        ['送你青蛙', '送你十只青蛙', '呱，它们聊得来，我插不上嘴'],
      ],
    },
    {
      asks: '我想一觉睡到大天亮',
      replies: [
        ['手机给我', '药引子是你的手机，放我这儿一晚', '呼，还没说完，我就困了'],
        ['睡三百年', '喝一口，睡三百年', '睡过头了，公司都没了'],
        ['数羊', '我送你一千只羊', '它们在床上跳，我更睡不着'],
      ],
    },
    {
      asks: '阿嚏，闺女，妈鼻子不通',
      replies: [
        ['先戴围巾', '妈，您先把围巾戴上，谁让您露脖子', '这话，不是我教你的吗'],
        ['换个鼻子', '换个新鼻子，长的那种', '我又不是骗人的木头娃娃'],
        ['吃蛤蟆', '吃只蛤蟆就好', '你小时候挑食，现在害我'],
      ],
    },
  ],
  game: {
    house: picture(backdrop('cave', 'creepy')),
    guo: picture('cauldron', { stands: [0, -420], size: 200 }),
    wu: figure(person('witch', { mood: 'smug', slots: STRUCK, acts: DUEL }), ON_LEFT),
    visitors: group({
      r1: figure(person('boy', { acts: VISITOR }), { ...VISITING, scale: [-1.1, 1.1] }),
      r2: figure(person('woman', { wears: 'blouse', hair: 'wavy', acts: VISITOR }), VISITING),
      r3: figure(person('man', { wears: 'cardigan', hair: 'slick', mood: 'sad', acts: VISITOR }), VISITING),
      r4: figure(person('clerk', { mood: 'sleepy', slots: { bags: { look: 'eyeBags' } }, acts: VISITOR }), VISITING),
      r5: figure(
        person('oldWoman', {
          color: 'purple',
          slots: { hat: { look: 'witchHat' }, tissue: { icon: 'roll-of-paper', at: 'handRight', size: 80 } },
          acts: VISITOR,
        }),
        VISITING,
      ),
    }),
    hearts: hearts(3, [0, 395]),
  },
});
