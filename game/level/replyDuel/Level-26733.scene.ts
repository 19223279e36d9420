// His wife on the left and his mother on the right want him to say
// who is right. In the end he can only keep the peace in two halves.

import { person } from '../../../art/index.ts';
import { backdrop, conversation, figure, hearts, picture, touched } from '../../../workshop/kit/index.ts';
import { half, PAIR, TALKS } from './replyDuel.scene.ts';

const hidden = true;
const FEET = -465;
const he = person('man', {
  mood: 'worried',
  slots: { sweat: { look: 'sweat' } },
  acts: {
    ...TALKS,
    animation: { motion: 'lookAround', mood: 'worried' },
    while_right: { motion: 'happy', mood: 'joy' },
    while_wrong: { motion: 'scared', mood: 'scared' },
    at_10002: { motion: 'cry', mood: 'cry' },
  },
});
const calm = person('man', { mood: 'happy', acts: { at_10003_2: { motion: 'still', mood: 'shocked' } } });
export default conversation({
  id: 26733,
  name: '左右不是人',
  title: '一句话哄好两个人',
  loses: { at: 1 },
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    qi_talk: { at: [-240, 120], voice: 'woman' },
    nan_talk: { at: [0, 135], voice: 'man' },
    ma_talk: { at: [240, 90], tail: 'right', voice: 'oldWoman' },
  },
  asks: 'qi_talk',
  replies: 'nan_talk',
  lines: {
    '10001': ['nan_talk', '左边是老婆，右边是亲妈，我稳住'],
    '10002': ['nan_talk', '完了，两边都不给我饭吃'],
    '10003': ['ma_talk', '走，闺女，妈带你买衣服去'],
    '10003_2': ['qi_talk', '老公，你俩把碗洗了，一人一半'],
    zuo_box: ['nan_talk', '这半个归老婆'],
    you_box: ['nan_talk', '这半个归亲妈'],
  },
  steps: [
    {
      asks: '老公，妈炖的汤咸不咸',
      also: ['ma_talk', '儿子，说，咸不咸'],
      replies: [
        ['配饭刚好', '刚好下三碗饭，老婆煮的饭真甜', ['ma_talk', '这孩子，两头都夸了']],
        ['咸', '是有点咸', ['ma_talk', '养你三十年，就换个咸字']],
        ['不咸', '不咸，一点都不咸', '那你把我那碗也喝了'],
      ],
    },
    {
      asks: '我买的沙发，妈说硬',
      also: ['ma_talk', '本来就硬，屁股都坐平了'],
      replies: [
        ['加个垫子', '沙发养腰，妈绣的垫子养屁股', ['ma_talk', '我那垫子，绣了仨月呢']],
        ['不硬', '不硬呀，挺好的', ['ma_talk', '胳膊肘往外拐，疼不疼']],
        ['是硬', '是挺硬的', '那你睡地上，地上软'],
      ],
    },
    {
      asks: '孩子该穿几件，我说两件',
      also: ['ma_talk', '五件，我说五件'],
      replies: [
        ['背三件', '穿两件，书包里再背三件', ['ma_talk', '加起来五件，我赢了']],
        ['两件', '听老婆的，两件', ['ma_talk', '冻着我孙子，我跟你没完']],
        ['五件', '听妈的，五件', '那你抱他走吧，他弯不了腿'],
      ],
    },
    {
      asks: '过年回我家，还是回你家',
      also: ['ma_talk', '对，你说，回哪'],
      replies: [
        ['接到一起', '把丈母娘接来，你们正好打麻将', ['ma_talk', '三缺一三年了，就等这句']],
        ['回她家', '今年回老婆家', ['ma_talk', '那我跟电视过年']],
        ['回我家', '今年回我家', '去年你也说今年'],
      ],
    },
    {
      asks: '你说，我俩谁做饭好吃',
      also: ['ma_talk', '想好了再说，筷子在我手上'],
      replies: [
        ['我最难吃', '我做的最难吃，所以我来洗碗', ['ma_talk', '这话实在，我俩都爱听']],
        ['老婆', '老婆做的好吃', ['ma_talk', '那你小时候是喝风长大的']],
        ['妈', '还是妈做的好吃', '好，以后你天天回去吃'],
      ],
    },
    {
      asks: '我和妈都掉水里了，你先救谁',
      also: ['ma_talk', '对，先救谁'],
      replies: [
        ['你们救我', '你俩都会游泳，我不会，快救我', ['ma_talk', '小时候让他学，他光喝水']],
        ['救老婆', '先救老婆', ['ma_talk', '三十年的饭，喂鱼了']],
        ['救妈', '先救妈', '行，我在水里跟鱼过'],
      ],
    },
    {
      asks: '站我这边来',
      also: ['ma_talk', '你还能劈成两半呀'],
      replies: [
        ['站妈妈那边', '那我站妈这边', '行，你今晚也站着睡'],
        ['站老婆那边', '那我站老婆这边', ['ma_talk', '娶了媳妇忘了娘']],
      ],
      deed: true,
      tips: '左滑男人的左半边，右滑他的右半边',
    },
  ],
  goes: { zuo_box: { nan_talk: [-110, 135] }, you_box: { nan_talk: [110, 135] } },
  room: { kitchen: picture(backdrop('restaurant', 'evening')) },
  game: {
    hearts: hearts(1),
    qi: figure(
      person('woman', {
        wears: 'blouseAndSkirt',
        hair: 'bob',
        acts: {
          ...TALKS,
          while_wrong: { motion: 'angry', mood: 'angry' },
          at_10002: { motion: 'crossArms', mood: 'angry' },
        },
      }),
      { at: [-250, FEET], scale: 0.96 },
    ),
    ma: figure(
      person('oldWoman', {
        wears: 'cardigan',
        acts: {
          ...TALKS,
          while_wrong: { motion: 'angry', mood: 'angry' },
          at_10002: { motion: 'crossArms', mood: 'angry' },
        },
      }),
      { at: [250, FEET], scale: [-0.98, 0.98] },
    ),
    nan: figure(he, { at: [0, FEET] }),
    zuo: half(calm, -1, { hidden }),
    you: half(calm, 1, { hidden }),
    zuo_box: touched([90, 440], { at: [-46, -230] }),
    you_box: touched([90, 440], { at: [46, -230] }),
  },
});
