// His troupe has left, and he plays the whole opera alone. A mop is the horse, the beard and the ensemble.
// Somebody's head is in the way from the first act on: the candle shows at last whose.

import { dot, line, rect, repeat, shape } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { backdrop, collage, figure, picture } from '../../../workshop/kit/index.ts';
import { rolePagesScene } from './rolePages.scene.ts';

/** A lid as it is seen from the front: a shield, and a moon. */
const lid = drawing(
  () => dot(0, 0, 96, '#8f93a6') + dot(0, 0, 86, '#d5d9e6') + dot(-22, -24, 34, '#eef1f8') + dot(0, 0, 20, '#4a4f66'),
);
/** Where the moon is missed. */
const halo = drawing(() => dot(0, 0, 96, '#ffffff') + dot(0, 0, 84, '#8f8ad0'));
/** What is left of a mop when its handle hangs down one's back. */
const mopBeard = drawing(
  () =>
    repeat(7, i =>
      line(
        [
          [i * 13 - 39, 0],
          [i * 19 - 57, 150],
          [i * 16 - 48, 316 - Math.abs(i - 3) * 16],
        ],
        i % 2 ? '#ffffff' : '#cfc6e2',
        20,
      ),
    ) + rect(-50, -14, 100, 24, '#f23d55', 10),
);
/** One stroke too many for a tiger. */
const jade = drawing(
  () =>
    line('-30,-32 30,-32', '#2b2233', 10) +
    line('-24,0 24,0', '#2b2233', 10) +
    line('-36,34 36,34', '#2b2233', 10) +
    line('0,-32 0,34', '#2b2233', 10) +
    line('16,12 26,22', '#2b2233', 10),
);

/**
 * One man for the whole opera: all seven pages spread him into who and add a mood, and the finale
 * spreads him once more with the mop in his hand. Change his hair or robe here and he changes
 * everywhere, so he stays the same person from act to act. The finale names the role man a second
 * time as the first argument of person, so a new role has to be set in both places. The const
 * assertion keeps each value a literal type, where plain strings would be too wide for a fixed set
 * of names.
 */
const he = { role: 'man', hair: 'topknot', hairColor: 'black', wears: 'robe', color: 'white' } as const;

/**
 * Two gloves of size 110 with centres 88 apart, so they overlap a little, and 12 out of line, so
 * they look like a pair and not a copy. The tiger and the last bow both use it as the card of the
 * gloves, and it has to be one and the same picture, since they are one thing used twice: gift 14
 * and again gift 27, as cards in the play file says. On the tiger's hand it is the plain gloves
 * icon, and at the bow this pair stands on the floor.
 */
const bothHands = collage(['icon:gloves', -44, 0, 110], ['icon:gloves', 44, 12, 110]);
/** The front row, from behind. */
const head = drawing(
  () =>
    shape('-90,120,0 -78,66 0,46 78,66 90,120,0', '#3d2f5c') +
    dot(0, -70, 24, '#5b4d82') +
    dot(0, 0, 58, '#5b4d82') +
    line('-22,-50 0,-57 22,-50', '#3d2f5c', 6),
);
/**
 * Gives an object with a single key, so a page can take it as its things or spread it among
 * others, as acts five and six do. inTheWay(3) gives head3. The act is in the key because vain in
 * the scene lists head1 to head6 by name, with the answer for whoever tries the head: a key
 * missing there has no answer. The last page doesn't call this. It puts the same head at the same
 * spot under raw_28, and the old woman of new_28 is close to it at x 300, so the candle shows her
 * where the head was.
 */
const inTheWay = (act: number) => ({ [`head${act}`]: picture(head, { at: [305, -325] }) });

/**
 * Things come back under the same name with another use: the red cloth is gift 1 as a veil, 8 as a
 * cape and 21 as fire. Of 28 gifts seven are such repeats, which leaves 21 cards, and the play
 * file maps each repeat to its first card. Keep names alike to the letter, also in declines and
 * almost. The numbers in raw_17, new_24_with21 and new_28 count gifts through all pages, four to a
 * page, so 17 opens act five. The halo and the lid share the place [180, 190] and size 190, so the
 * moon fills its ring.
 */
export default rolePagesScene({
  id: 28766,
  name: '一幕换一身',
  title: '一个人演完七折戏',
  levelType: '搞笑',
  loses: { at: 5, back: 'mistake' },
  besideIsFree: true,
  sensibleIsFree: true,
  asSteps: true,
  bubbles: {
    mum: { at: [190, 110], who: 'mumSk', tail: 'right' },
    star: { at: [-130, 200], who: 'starSk' },
  },
  vain: Object.fromEntries(
    ['head1', 'head2', 'head3', 'head4', 'head5', 'head6', 'raw_28'].map(head => [
      head,
      ['', '前排那位没回头，嗑瓜子呢'] as const,
    ]),
  ),
  lines: {
    win: ['mum', '好，演得真好，拖把演得最好'],
    win2: ['star', '妈，那是您家的，我给您扛回去'],
  },
  pages: [
    {
      name: '演新娘的他',
      who: { ...he, mood: 'shy' },
      place: backdrop('stage'),
      things: inTheWay(1),
      asks: '第一折，新娘上轿，头上得盖个红的',
      refuses: '新娘不带这个出门',
      declines: { 一束花: '花是谢幕收的，我才刚上轿', 丸子串: '捧着捧着少一颗，不吉利' },
      thanks: '吹吹打打，轿夫也是我',
      gifts: [
        {
          name: '红布',
          icon: 'redVeil',
          says: '盖好了，谁家新娘脚这么大',
          wants: '头上得盖个红的',
          worn: { look: 'redVeil' },
        },
        {
          name: '板凳',
          icon: 'bench',
          says: '轿子来了，自带四条腿',
          wants: '还差一顶轿子',
          lies: { stands: [110, -335], size: 170 },
        },
        {
          name: '苹果',
          icon: 'icon:red-apple',
          says: '捧好了，肚子叫了，忍住',
          wants: '手里捧个果子，吉利',
          worn: { icon: 'red-apple', at: 'handLeft', size: 90 },
        },
        {
          name: '扇子',
          icon: 'icon:folding-hand-fan',
          says: '羞死人了，扇扇',
          wants: '脸有点烫，来点风',
          worn: { icon: 'folding-hand-fan', at: 'handRight', size: 150 },
        },
      ],
    },
    {
      name: '演将军的他',
      who: { ...he, mood: 'angry' },
      place: backdrop('stage', 'evening'),
      things: inTheWay(2),
      asks: '第二折，将军骑马，先来匹长毛的马',
      refuses: '这个不会跑，也没毛',
      thanks: '杀，踩到马尾巴了，哎哟',
      gifts: [
        {
          name: '拖把',
          icon: 'mop',
          says: '驾，它不肯跑',
          wants: '马呢，要长毛的',
          almost: { 扫把: '毛是有，太瘦，一骑就折' },
          worn: { icon: 'draw:mop', at: 'chest', size: 280, dx: 36, dy: 176, turn: 28, z: 96 },
        },
        {
          name: '擀面杖',
          icon: 'rollingPin',
          says: '出鞘，一股面粉味',
          wants: '再来把厨房里的宝剑',
          not: '这个砍萝卜都费劲',
          worn: { icon: 'draw:rollingPin', at: 'handRight', size: 150 },
        },
        {
          name: '锅盖',
          icon: lid,
          says: '当，挡住了',
          wants: '盾牌呢，要圆的',
          not: '这个挡不住一刀',
          almost: { 铜锣: '一挡就咣，全营都醒了', 脸盆: '这盆太薄，一刀就漏了' },
          worn: { icon: lid, at: 'handLeft', size: 130 },
        },
        {
          name: '红布',
          icon: 'redVeil',
          says: '威风，刚才还是盖头',
          wants: '披风呢，要红的',
          not: '披上它，不像将军',
          worn: { look: 'cape', color: 'red' },
        },
      ],
    },
    {
      name: '演老神仙的他',
      who: { ...he, mood: 'happy' },
      place: backdrop('stage'),
      things: inTheWay(3),
      asks: '第三折，神仙下凡，胡子得拖到地',
      refuses: '挂下巴上，不飘',
      declines: { 毛笔: '太短了，神仙的毛都长' },
      thanks: '神仙打了个喷嚏，胡子打结了',
      gifts: [
        {
          name: '拖把',
          icon: 'mop',
          says: '长，湿的，刚拖完地',
          wants: '胡子呢，要拖到地的',
          worn: { icon: mopBeard, at: 'face', size: 290, dy: 178 },
        },
        {
          name: '扫把',
          icon: 'icon:broom',
          says: '一挥，全是灰',
          wants: '拂尘呢，得能扫云',
          not: '这个扫不动云',
          worn: { icon: 'broom', at: 'handRight', size: 220 },
        },
        {
          name: '枕头',
          icon: 'pillow',
          says: '云来了，有点困',
          wants: '再来朵软的云',
          not: '踩着它飞不起来',
          lies: { stands: [110, -335], size: 170 },
        },
        {
          name: '丸子串',
          icon: 'icon:dango',
          says: '仙丹，三颗，先尝一颗',
          wants: '仙丹呢，圆圆的',
          not: '吃了它，成不了仙',
          almost: { 苹果: '太大了，神仙也得噎着' },
          worn: { icon: 'dango', at: 'handLeft', size: 100 },
        },
      ],
    },
    {
      name: '演老虎的他',
      who: { ...he, mood: 'neutral' },
      voice: 'monster',
      place: backdrop('stage', 'evening'),
      things: inTheWay(4),
      asks: '第四折，猛虎下山，得有条大尾巴',
      refuses: '老虎不长这个',
      thanks: '嗷，武松呢，武松也是我',
      gifts: [
        {
          name: '扫把',
          icon: 'icon:broom',
          says: '甩起来了，吓死你们',
          wants: '尾巴呢，要能扫的',
          almost: { 拖把: '还湿着，一甩我先滑倒了' },
          worn: { icon: 'broom', at: 'behind', size: 290, dx: 136, dy: 100, turn: 180 },
        },
        {
          name: '手套',
          icon: bothHands,
          says: '嗷呜，五个指头',
          wants: '爪子得暖和点',
          worn: { icon: 'gloves', at: 'handRight', size: 110 },
        },
        {
          name: '毛笔',
          icon: 'writingBrush',
          says: '写成了玉',
          wants: '脑门上还没写王',
          worn: { icon: jade, at: 'head', size: 32, dy: 40 },
        },
        {
          name: '喇叭',
          icon: 'icon:megaphone',
          says: '嗷，前排那位笑出声了',
          wants: '嗓子哑了，吼不动',
          almost: { 铜锣: '老虎哪有咣咣叫的', 话筒: '声是大了，还是哑的' },
          worn: { icon: 'megaphone', at: 'handLeft', size: 120 },
        },
      ],
    },
    {
      name: '演书生的他',
      who: { ...he, mood: 'sad' },
      place: backdrop('stage', 'night'),
      asks: '第五折，书生赶考，白月亮得升起来',
      refuses: '这个挂天上，会砸人',
      declines: { 铜锣: '圆是圆，月亮哪有带响的' },
      thanks: '考了九年，还是第五折',
      things: { raw_17: picture(halo, { at: [180, 190], size: 190, opacity: 70 }), ...inTheWay(5) },
      gifts: [
        {
          name: '锅盖',
          icon: lid,
          says: '月亮圆了，看着像厨房的',
          wants: '月亮呢，又白又圆的',
          lies: { at: [180, 190], size: 190 },
        },
        {
          name: '蜡烛',
          icon: 'icon:candle',
          says: '亮了，离袖子远点',
          wants: '太黑了，点个亮',
          not: '这个不发光',
          lies: { stands: [-290, -335], size: 110 },
        },
        {
          name: '旧书',
          icon: 'icon:books',
          says: '翻开一看，菜谱',
          wants: '书呢，越旧越好',
          not: '这个考试不考',
          worn: { icon: 'books', at: 'handLeft', size: 100 },
        },
        {
          name: '雨伞',
          icon: 'icon:umbrella',
          says: '撑好了，就差一场雨，和她',
          wants: '路过断桥，万一遇上白娘子呢',
          not: '断桥上没人借这个',
          almost: { 扇子: '她不怕热，我扇她干啥', 一束花: '书生没钱买花，只有借的', 苹果: '她问我借的不是这个' },
          worn: { icon: 'umbrella', at: 'handRight', size: 190 },
        },
      ],
    },
    {
      name: '演大火的他',
      who: { ...he, mood: 'shocked' },
      place: backdrop('stage'),
      things: {
        ...inTheWay(6),
        new_24_wet: picture('drops', { at: [300, -220], size: 130 }),
        new_24_with21: picture('steam', { at: [100, -120], size: 120 }),
      },
      asks: '第六折，火烧连营，剧场不让点真火',
      refuses: '不能真烧，像火苗就行',
      declines: { 蜡烛: '说了不让点真火，来块红的' },
      thanks: '灭了，前排全湿了',
      gifts: [
        {
          name: '红布',
          icon: 'redVeil',
          says: '火苗有了，别当真',
          wants: '火呢，要红的',
          lies: { stands: [120, -335], size: 230 },
        },
        {
          name: '铜锣',
          icon: 'gong',
          says: '咣，人来了，还是我',
          wants: '快敲响的喊人',
          not: '这个敲不响',
          almost: { 锅盖: '敲锅盖，人家当开饭了' },
          worn: { icon: 'draw:gong', at: 'handLeft', size: 120 },
        },
        {
          name: '水桶',
          icon: 'icon:bucket',
          says: '提水来了，腰闪了',
          wants: '得打点水来',
          not: '这个装不了水',
          worn: { icon: 'bucket', at: 'handRight', size: 110 },
        },
        {
          name: '脸盆',
          icon: 'basin',
          says: '哗，泼歪了，前排别躲',
          wants: '得有个盆泼',
          not: '泼水得用盆',
          lies: { stands: [230, -335], size: 150 },
          also: { icon: 'draw:drops', at: 'handRight', size: 130, dx: 150, dy: 190 },
        },
      ],
    },
    {
      name: '谢幕的他',
      who: { ...he, mood: 'cry' },
      place: backdrop('stage', 'evening'),
      asks: '最后一折，谢幕，得有人献花',
      refuses: '这个上不了台',
      thanks: '就一个观众，还是借我拖把的',
      things: {
        raw_28: picture(head, { at: [305, -325] }),
        new_28: figure(person('oldWoman', { mood: 'joy' }), { at: [300, -475], scale: 0.7 }),
      },
      gifts: [
        {
          name: '一束花',
          icon: 'icon:bouquet',
          says: '自己买的，自己收',
          wants: '谁给我献点香的',
          worn: { icon: 'bouquet', at: 'handLeft', size: 130 },
        },
        {
          name: '话筒',
          icon: 'icon:microphone',
          says: '感谢拖把，感谢锅盖',
          wants: '我得说两句，要响的',
          almost: { 喇叭: '太响了，像我妈喊吃饭', 铜锣: '咣完，话都忘了' },
          worn: { icon: 'microphone', at: 'handRight', size: 110 },
        },
        {
          name: '手套',
          icon: bothHands,
          says: '啪啪啪，左手给右手鼓的',
          wants: '演完了，一个鼓掌的都没有',
          almost: { 铜锣: '咣，像收摊，不像鼓掌', 锅盖: '就一片，拍不响', 喇叭: '喊好的有了，巴掌还没有' },
          lies: { stands: [70, -335], size: 120 },
        },
        {
          name: '蜡烛',
          icon: 'icon:candle',
          says: '妈？你自己买的票',
          wants: '前排那位，七折都没走，谁呀',
          not: '拿它照，看不清是谁',
          almost: { 话筒: '问了，她光顾着嗑瓜子', 喇叭: '喊了，她说别吵，看戏呢' },
          lies: { stands: [165, -335], size: 100 },
        },
      ],
    },
  ],
  finale: {
    theatre: picture(backdrop('stage')),
    starSk: figure(
      person('man', {
        ...he,
        mood: 'shy',
        slots: { mop: { icon: 'draw:mop', at: 'handRight', size: 260 } },
      }),
      { at: [-140, -335], scale: 0.95 },
    ),
    mumSk: figure(person('oldWoman', { mood: 'joy', acts: { animation: 'clap' } }), { at: [190, -335], scale: 0.9 }),
  },
});
