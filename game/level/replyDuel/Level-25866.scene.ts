// A robber has locked himself in, and a policeman keeps him talking through the door until help
// comes. Whoever draws the curtain sees that it is there already: his mother, with a rolling pin.
// He has time as long as he is asked things that take some, sums above all, and somebody stands behind the curtain all the while.

import { drawProp, person } from '../../../art/index.ts';
import { backdrop, conversation, figure, group, picture, touched } from '../../../workshop/kit/index.ts';
import { PAIR, TALKS } from './replyDuel.scene.ts';

/**
 * Shorthand for parts that start out of sight: the second curtain picture and the robber who walks
 * off with the money.
 */
const hidden = true;
/**
 * Window, curtain picture and the curtain that can be swiped all share this place and size, so
 * they cover each other exactly. The mother and her shadow stand at the same x, -90, and have to
 * move along with it. The page after the swipe does not use it: there the open window has the same
 * size but hangs at x 0.
 */
const CURTAIN = { at: [-90, 205], size: [300, 330] } as const;
/**
 * His one sack. The figure that haggles spreads the whole object; the one that gets away spreads
 * only the slots, because it adds a second sack and a money bag, and a slots entry of its own
 * would otherwise replace this one. The robber on his knees does without it, and so has no sack in
 * his hand.
 */
const robber = { slots: { sack: { icon: 'draw:sack', at: 'handRight', size: 130 } } } as const;
/**
 * The same clothes and the same rolling pin for the woman behind the curtain, for her shadow on it
 * and for the one who scolds him at the end. The shadow gives her away only as long as its outline
 * matches, so change her here and not in one of the three. Each figure adds its mood itself.
 */
const mother = {
  wears: 'cardigan',
  color: 'wine',
  slots: { zhang: { icon: 'draw:rollingPin', at: 'handRight', size: 150 } },
} as const;

/**
 * Eight steps, three misses to lose. The swipe belongs to the last step, but anytime lets it win
 * from the first question on. 701_1 goes with the first reply of step seven: the door disappears,
 * and policeman and bubble both move 140 to the right, from -235 to -95, so that he still speaks
 * from above his own head. 804 is the deed of step eight and has a page of its own. The level's
 * deed hides yingzi by name before it goes on, so that key must stay. On a loss one robber
 * replaces the other, and zei3_talk names the new one.
 */
export default conversation({
  id: 25866,
  name: '劫匪大哥别急',
  title: '稳住劫匪，拖延时间',
  loses: { at: 3 },
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    jing_talk: { at: [-235, 95] },
    zei_talk: { at: [195, 95] }, // it leaves the rolling pin in sight
    zei3_talk: { at: [120, 150], who: 'after_lose' },
    zei4_talk: { at: [-160, -10] },
    ma_talk: { at: [170, 165], tail: 'right' },
  },
  asks: 'zei_talk',
  replies: 'jing_talk',
  lines: {
    start: ['zei_talk', '别进来，我抢银行呢，谁劝都没用'],
    lose: ['zei3_talk', '你们服务真好，下回还来'],
    win: ['zei4_talk', '妈，再抢五分钟，就五分钟'],
    win2: ['ma_talk', '作业没写完，还敢抢银行'],
  },
  faces: { 4: 'scared', 6: 'worried', '801_1': 'angry' },
  steps: [
    {
      asks: '给我准备一辆车，马上',
      replies: [
        ['什么颜色', '您要什么颜色的，红的喜庆', '那就红的，别太艳'],
        ['送您一辆', '门口那辆送您，油都加满了', '够意思，我搬完就走'],
        ['没有车', '没有车，走回去', '什么态度，我急了啊'],
      ],
    },
    {
      asks: '再来一百万，分两袋装',
      replies: [
        ['一袋多少', '那一袋装多少，您算算', '一百万除以二，等会，我想想'],
        ['五十万', '一袋五十万，装好了', '算得真快，那我走了'],
        ['什么颜色', '袋子要什么颜色的', '就我手里这种，快装'],
      ],
    },
    {
      asks: '热死我了，外面呜呜响的是什么车',
      replies: [
        ['卖冰棍的', '是卖冰棍的车', '给我来一根，绿豆的'],
        ['洒水车', '洒水车，一会就开过去了', '那趁地没湿，我先走'],
        ['来接您的', '是来接您的', '真准时，那我下楼了'],
      ],
    },
    {
      asks: '我妈要是知道了，非打死我',
      replies: [
        ['拿什么打', '当妈的都心软，她拿什么打', '擀面杖，擀了三十年了'],
        ['她不知道', '放心，她不知道', '那我得快走，趁她没来'],
        ['我告诉她', '那我给她打个电话', '别打，我先打你'],
      ],
    },
    {
      asks: '我饿了，你们管饭吗',
      replies: [
        ['包饺子呢', '管，饺子，面刚和上，馅还没剁', '那我等等，要韭菜的'],
        ['有盒饭', '有盒饭，您拿着路上吃', '行，那我走了'],
        ['泡面', '泡面，三分钟就好', '三分钟，吃完就走'],
      ],
    },
    {
      asks: '窗帘后面有袖子，是不是有人',
      replies: [
        ['晾的衣服', '那是晾的衣服，擀面杖撑着呢', '哦，怪不得拿着擀面杖'],
        ['风吹的', '是风吹的', '窗户关着呢，有埋伏'],
        ['是有人', '对，是有人', '我跟你们拼了'],
      ],
    },
    {
      asks: '嗓子喊哑了，要进来先换鞋',
      replies: [
        ['我进来说', '那我进来说，拖鞋我带了'],
        ['喝口水', '桌上有水，您喝一口', '喝完了，走了'],
        ['你出来说', '那你出来说', '好，我出来，车呢'],
      ],
    },
    {
      asks: '行了，聊够了，我要走了',
      replies: [
        ['再算一遍', '一百万，您再算一遍', '不算了，算得我想回家'],
        ['饺子好了', '饺子好了，韭菜的', '打包，路上吃'],
        ['我舍不得你', '别走，我舍不得你', '肉麻，走了'],
      ],
      deed: ['ma_talk', '抢什么银行，饭都凉了'],
      by: 'right',
      of: 'chuanglian',
      anytime: true,
      tips: '右滑窗帘',
    },
  ],
  goes: { '701_1': { jing: [-95, -465], jing_talk: [-95, 95] } },
  sounds: { once_701_1: { sound: 'door' } },
  room: {
    bank: picture(backdrop('office')),
    chuang: picture('window', CURTAIN),
    ying: picture('curtains', { ...CURTAIN, hidden }),
  },
  game: {
    ma0: figure(person('oldWoman', { ...mother, mood: 'angry' }), { at: [-90, 42], scale: 0.55 }),
    chuanglian: touched(drawProp('curtains'), CURTAIN),
    yingzi: figure(person('oldWoman', { ...mother, mood: 'angry' }), {
      at: [-90, 42],
      scale: 0.55,
      opacity: 85,
      tint: '#3a2b4d',
    }),
    jing: figure(
      person('policeman', {
        slots: { tuoxie: { icon: 'draw:slippers', at: 'handLeft', size: 90 } },
        acts: { ...TALKS, at_lose: { motion: 'still', mood: 'shocked' } },
      }),
      { at: [-235, -465], scale: 0.98 },
    ),
    before_701_1: picture('door', { stands: [-245, -480], size: 300 }),
    before_lose: group({
      zei: figure(
        person('thief', {
          ...robber,
          acts: {
            ...TALKS,
            while_right: { motion: 'think', mood: 'worried' },
            while_wrong: { motion: 'stomp', mood: 'angry' },
          },
        }),
        { at: [195, -465], scale: [-0.98, 0.98] },
      ),
    }),
    after_lose: figure(
      person('thief', {
        mood: 'joy',
        acts: { animation: { motion: 'carry', mood: 'joy' }, animation1: { motion: 'laugh', mood: 'joy' } },
        slots: {
          ...robber.slots,
          dai: { icon: 'draw:sack', at: 'handLeft', size: 130 },
          hua: { icon: 'money-bag', at: 'head', size: 150 },
        },
      }),
      { at: [120, -465], hidden },
    ),
  },
  pages: {
    '804': {
      bank2: picture(backdrop('office')),
      chuang2: picture(drawProp('window', { open: 1 }), { at: [0, 205], size: [300, 330] }),
      zei4: figure(
        person('thief', {
          pose: 'kneel',
          acts: { animation: { motion: 'coverEars', mood: 'cry' }, animation1: { motion: 'pray', mood: 'cry' } },
        }),
        { at: [-160, -465] },
      ),
      ma: figure(
        person('oldWoman', { ...mother, mood: 'angry', acts: { animation1: { motion: 'argue', mood: 'angry' } } }),
        {
          at: [170, -465],
          scale: [-1.05, 1.05],
        },
      ),
    },
  },
});
