// He swears that he tells the truth, or lightning may strike him, and it thunders nearer
// each time. He can't bear it when somebody gets a thing wrong, and corrects it. She needs no answer: the lightning can be caught, and laid on his head.

import { animal, drawProp, person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  carried,
  conversation,
  DUEL,
  figure,
  group,
  hearts,
  picture,
  STRUCK,
} from '../../../workshop/kit/index.ts';
import { leftTalk, ON_LEFT, ON_RIGHT, PAIR, rightTalk } from './replyDuel.scene.ts';

/**
 * Marks what must not be seen at first. The two pictures of lightning wait for no cue: the level's
 * own loop shows both for two seconds and hides both for three, so they have to start hidden, or
 * they would be there before the first thunder. The others go by their names. The banknotes sit in
 * three nested conditions: they come with step 2, where he explains the money, and go with step 3,
 * or earlier if the level is won in between. The vase and the ball come with step 4, when he
 * blames the wind.
 */
const hidden = true;

/**
 * The deed is written in step 7, but anytime lets the lightning be used during earlier steps, and
 * saves lets it win after three mistakes: the replies -=- followed by the lightning still win.
 * That works because inTheEnd holds the loss back until the talk is over. Steps 1 to 6 have a
 * sooner line for a strike that comes early; step 7 has none, as its deed brings its own words.
 * The names leidian and lei are also used by the level's loop, which shows the one and plays the
 * other, so they must be renamed together.
 */
export default conversation({
  id: 30147,
  name: '雷声越来越近',
  title: '看穿他发的誓',
  loses: { at: 3, inTheEnd: true },
  levelType: '搞笑',
  set: { reactsToDeeds: false },
  view: PAIR,
  sounds: { lei: { sound: 'thunder' } },
  bubbles: {
    nv_talk: { ...leftTalk(), who: 'nv' },
    nan_talk: { ...rightTalk(), who: 'nan' },
    mao_talk: { at: [0, -170], tail: 'right', voice: 'baby', who: 'mao' },
  },
  asks: 'nan_talk',
  replies: 'nv_talk',
  lines: {
    start: ['nan_talk', '老婆，我要是说谎，天打雷劈'],
    start2: ['nv_talk', '他有个毛病，别人说错了，他非得改'],
    lose: ['nan_talk', '老天爷都信了，再来一块蛋糕'],
    lose2: ['', '第二天，冰箱空了，他说是风吹的'],
    win: ['nan_talk', '我说，钱在鞋里，鞋在冰箱里'],
    win2: ['nv_talk', '那蛋糕呢'],
    win3: ['mao_talk', '喵，他分了我一半'],
  },
  faces: { '602_1': 'cry' },
  steps: [
    {
      asks: '我没偷吃你的蛋糕',
      sooner: '来，蛋糕给你加个热',
      replies: [
        ['巧克力的呀', '没事，反正是块巧克力的', '奶油的，啊，我，我猜的'],
        ['胡子上有奶油', '你胡子上，怎么全是奶油', '我刮胡子呢，这是泡沫'],
        ['甜不甜', '那蛋糕甜不甜', '我没吃，我怎么知道'],
      ],
    },
    {
      asks: '这钱，是鞋里长出来的',
      sooner: '打雷下雨，钱长得快',
      replies: [
        ['才长一张', '可惜了，就长了一张', '三张，左脚那只，啊，不是'],
        ['鞋哪来的', '那鞋哪来的', '鞋呀，也是种出来的'],
        ['真神奇', '真神奇，还能长吗', '能，你别动，它怕人看'],
      ],
    },
    {
      asks: '我昨晚加班，没打游戏',
      sooner: '给你充个电，接着加班',
      replies: [
        ['你第一关就死', '那游戏难，你第一关就死', '我都打到第九关了，啊'],
        ['喊了一夜冲', '你喊了一夜冲', '冲咖啡，加班提神'],
        ['辛苦了', '辛苦你了', '可不是，给我捏捏肩'],
      ],
    },
    {
      asks: '花瓶，是风吹倒的',
      sooner: '那你这头发，也是风吹的',
      replies: [
        ['篮球砸的', '不是你拿篮球砸的吗', '足球，啊不，是，是风'],
        ['足球砸的', '是足球砸的吧', '球，球也是风吹来的'],
        ['窗户没开', '窗户没开，哪来的风', '它从门缝挤进来的'],
      ],
    },
    {
      asks: '碗我礼拜一就泡了，今天礼拜四',
      sooner: '电一电，消消毒',
      replies: [
        ['才泡一天', '才泡一天，不着急', '三天了，啊，三天更干净'],
        ['泡三天了', '都泡三天了', '慢工，出细活'],
        ['真勤快', '老公真勤快', '应该的，我去躺会'],
      ],
    },
    {
      asks: '你妈要来，我可高兴了',
      sooner: '头发都高兴得站起来了',
      replies: [
        ['你爱吃她的鱼', '太好了，你最爱吃她烧的鱼', '咸死了，啊，真，真香'],
        ['你别哭呀', '那你哭什么', '高兴的，眼泪排着队出来'],
        ['我也高兴', '我也高兴', '那咱俩，一起出差吧'],
      ],
    },
    {
      asks: '我再发一次誓，全是真的',
      replies: [
        ['我信', '好，我信了', '老天爷你看，她都信'],
        ['再发一次', '那你再发一次', '天打，天打，几点了'],
        ['我不信', '我不信', '那你去问老天爷'],
      ],
      deed: '老天爷说，他不信',
      takes: 'leidian',
      onto: 'tou',
      anytime: true,
      saves: true,
      tips: '闪电出现时，拖动闪电给男人',
    },
  ],
  goes: { lose: { nan: [150, -475] } },
  pages: {
    lose2: {
      chu: picture(backdrop('kitchen')),
      bing: picture(drawProp('fridge', { open: 1, inside: [] }), { stands: [-190, -330], size: 230 }),
      nan2: figure(
        person('man', {
          wears: 'pyjamas',
          color: 'teal',
          slots: { nai: { look: 'beard', color: 'white' } },
          acts: { animation: { motion: 'pray', mood: 'smug' } },
        }),
        { at: [130, -465], scale: 1.1 },
      ),
      mao2: figure(animal('cat', { mood: 'sleepy' }), { at: [-60, -520], scale: 0.75 }),
    },
  },
  room: { jia: picture(backdrop('livingRoom', 'night')) },
  game: {
    liang: picture('lightning', { at: [-180, 280], size: 155, hidden }),
    tou: area([230, 470], { at: [185, -200] }),
    nv: figure(
      person('woman', {
        wears: 'pyjamas',
        color: 'pink',
        hair: 'bun',
        acts: {
          animation1: { motion: 'talk', mood: 'happy' },
          animation4: { motion: 'handsOnHips', mood: 'smug' },
          at_704: { motion: 'handsOnHips', mood: 'smug' },
        },
      }),
      ON_LEFT,
    ),
    mao: figure(
      animal('cat', {
        acts: {
          animation1: { motion: 'talk', mood: 'joy' },
          while_right: { motion: 'nod', mood: 'joy' },
          while_wrong: { motion: 'no', mood: 'bored' },
        },
      }),
      { at: [0, -520], scale: 0.75 },
    ),
    nan: figure(
      person('man', {
        wears: 'pyjamas',
        color: 'teal',
        slots: {
          ...STRUCK,
          nai: { look: 'beard', color: 'white' },
          after_lose: { icon: 'shortcake', at: 'handRight', size: 90, hidden },
        },
        acts: {
          animation1: { motion: 'pray', mood: 'worried' },
          at_6: { motion: 'pray', mood: 'cry' },
          at_704: { ...DUEL.animation2, loop: true },
          at_win: { motion: 'cry', mood: 'cry', shows: ['frizz', 'soot'], hides: ['hair'] },
          at_lose: { motion: 'eat', mood: 'joy' },
        },
      }),
      ON_RIGHT,
    ),
    after_2: group(
      { before_win: group({ before_3: picture('banknotes', { stands: [92, -466], size: 76 }) }) },
      { hidden },
    ),
    after_4: group(
      {
        ping: picture('icon:vase', { at: [-92, -440], size: 80, angle: 80 }),
        qiu: picture('icon:soccer-ball', { at: [-300, -440], size: 70 }),
      },
      { hidden },
    ),
    leidian: carried('icon:high-voltage', { at: [0, 60], size: 150, hidden }),
    hearts: hearts(3, [0, 395]),
  },
});
