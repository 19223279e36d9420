// His wife and his mother ask him at the same time, and whatever he says has to please both. Then they go shopping together, and he has the dishes.

import { person } from '../../../art/index.ts';
import { backdrop, conversation, DUEL, figure, hearts, picture, STRUCK } from '../../../workshop/kit/index.ts';
import { PAIR } from './replyDuel.scene.ts';

export default conversation({
  id: 26733,
  name: '左右不是人',
  title: '一句话哄好两个人',
  loses: { at: 1 },
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    qi_talk: { at: [-225, 215], voice: 'woman', who: 'qi' },
    nan_talk: { at: [0, 190], voice: 'man', who: 'nan' },
    ma_talk: { at: [225, 80], tail: 'right', voice: 'oldWoman', who: 'ma' },
  },
  asks: 'qi_talk',
  replies: 'nan_talk',
  lines: {
    '10001': ['nan_talk', '左边是老婆，右边是亲妈，我稳住'],
    '10002': ['nan_talk', '完了，两边都不给我饭吃'],
    '10003': ['ma_talk', '走，闺女，妈带你买衣服去'],
    '10003_2': ['qi_talk', '老公，碗在池子里，一共三十个'],
  },
  steps: [
    {
      asks: '老公，妈炖的汤咸不咸',
      also: ['ma_talk', '儿子，说，咸不咸'],
      replies: [
        ['配饭刚好', '刚好下三碗饭，老婆煮的饭真甜', ['ma_talk', '这孩子，两头都夸了']],
        ['咸', '是有点咸', ['ma_talk', '我养你三十年，就换个咸字']],
        ['不咸', '不咸，一点不咸', '那你把我那碗也喝了'],
      ],
    },
    {
      asks: '我买的沙发，妈说硬',
      also: ['ma_talk', '本来就硬，屁股都平了'],
      replies: [
        ['加个垫子', '沙发养腰，妈绣的垫子养屁股', ['ma_talk', '我那垫子，绣了仨月呢']],
        ['是硬', '是挺硬的', '那你睡地上，地上软'],
        ['不硬', '不硬呀，挺好的', ['ma_talk', '胳膊肘往外拐，疼不疼']],
      ],
    },
    {
      asks: '孩子该穿几件，我说两件',
      also: ['ma_talk', '五件，我说五件'],
      replies: [
        ['问孩子', '穿两件，书包里再背三件', ['ma_talk', '加起来五件，我赢了']],
        ['两件', '听老婆的，两件', ['ma_talk', '冻着我孙子，我跟你没完']],
        ['五件', '听妈的，五件', '那你帮他走路吧，他弯不了腿'],
      ],
    },
    {
      asks: '过年回我家还是回你家',
      also: ['ma_talk', '对，你说，回哪'],
      replies: [
        ['接到一起', '把丈母娘接来，你们四个正好打麻将', ['ma_talk', '三缺一三年了，就等这句']],
        ['回我家', '今年回我家', '去年也是今年'],
        ['回她家', '今年回她家', ['ma_talk', '那我跟电视过年']],
      ],
    },
    {
      asks: '最后问你，我俩谁做饭好吃',
      also: ['ma_talk', '想好了再说，筷子在我手上'],
      replies: [
        ['我最难吃', '我做的最难吃，所以我来洗碗', ['ma_talk', '这话实在，我俩都爱听']],
        ['老婆', '老婆做的好吃', ['ma_talk', '那你小时候喝风长大的']],
        ['妈', '还是妈做的好吃', '好，以后你天天回去吃'],
      ],
    },
  ],
  game: {
    kitchen: picture(backdrop('restaurant', 'evening')),
    qi: figure(person('woman', { wears: 'blouse', hair: 'bob', slots: STRUCK, acts: DUEL }), {
      at: [-225, -465],
      scale: 0.95,
    }),
    nan: figure(
      person('man', {
        wears: 'casual',
        mood: 'worried',
        slots: { ...STRUCK, sweat: { look: 'sweat' } },
        acts: { ...DUEL, animation: { motion: 'lookAround', mood: 'worried' } },
      }),
      { at: [0, -465] },
    ),
    ma: figure(person('oldWoman', { wears: 'cardigan', slots: STRUCK, acts: DUEL }), { at: [225, -465], scale: 0.98 }),
    hearts: hearts(1, [0, 395]),
  },
});
