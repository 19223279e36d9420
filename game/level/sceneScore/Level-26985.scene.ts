// He leaves her for another one, and she makes herself over. Both come back: he for her, and the other one for the lipstick.

import { rect } from '../../../art/draw.ts';
import { drawing, drawProp, outfit, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { makeOverScene, onFigures, SWINGING_ROPE, together } from './makeOver.scene.ts';

/**
 * Lets a slot or picture say `hidden` in shorthand. The dumbbell and the lipstick start unseen and
 * come out through the `shows` of an act, while the rope waits for the level to show it.
 */
const hidden = true;
/**
 * The build each result of the diet step leaves her with, under the name of its card. It has to
 * agree with the `body` and `build` written in those cards: c_food makes her body slim, so what
 * she puts on in the next step must be cut slim too.
 */
const FIGURES = { tiaosheng: 'plump', c_yaling: 'muscular', c_food: 'slim', jianfei: 'normal' } as const;
/**
 * No build is given here, so each use adds its own: round at the start, then muscular, slim or
 * plump. Only jianfei takes it as it is. The diet step hides yifu, which is why its results bring
 * the pyjamas along again with the new body.
 */
const HOME = { wear: 'pyjamas', color: 'grey' } as const;
/**
 * Shared by the yujiezhuang card and by the fitted versions in her slots, so a change of colour
 * here reaches both.
 */
const GOWN = { wear: 'evening', color: 'wine' } as const;

/**
 * Two strips of 58 by 130, the front one shifted 36 left and 12 down. The bounds follow from that:
 * 36 + 58 = 94 wide and 12 + 130 = 142 high. The wax keeps a margin of 7 at the sides and 8 above
 * and below. Move a strip and the bounds must be worked out again.
 */
const waxStrips = drawing(
  () => rect(36, 0, 58, 130, '#fff2d8', 8) + rect(0, 12, 58, 130, '#ffffff', 8) + rect(7, 20, 44, 114, '#eaa445', 8),
  () => ({ x: 0, y: 0, width: 94, height: 142 }),
);
/**
 * She starts with nothing on and no hair of her own, because body, pyjamas, hair, dirt and leg
 * hair are slots that the steps take away by name in `hides`. A slot renamed here must be renamed
 * there. The name ti is used twice, for the slot with her body and for the act of the kick. That
 * act doesn't loop, as the level waits for it to end.
 */
const her = person('woman', {
  wears: 'nothing',
  hair: 'none',
  idle: 'daiji',
  slots: {
    ti: { body: 'round' },
    yifu: { ...HOME, build: 'round' },
    toufa: { hair: 'tangled', color: 'black' },
    zangdongxi: { look: 'dirty' },
    tuimao: { look: 'legHair' },
    pangmeimao: { look: 'monobrow' },
    ling: { icon: 'draw:dumbbell', at: 'handRight', size: 120, hidden },
    ...onFigures(FIGURES, {
      // The build comes in as an argument because she may reach the dressing step with any of the
      // four figures in FIGURES. After a proper diet it is normal, after the rope alone it is
      // plump.
      yujiezhuang: build => ({ ...GOWN, build }),
      weiqun: build => ({ wear: 'maid', build }),
      bengdai: build => ({ wear: 'rags', build }),
    }),
  },
  acts: {
    at_win4: { motion: 'scared', mood: 'shocked' },
    daiji: { motion: 'idle', mood: 'sad' },
    hao: { motion: 'happy', mood: 'happy' },
    lai: { motion: 'handsOnHips', mood: 'smug' },
    ti: { motion: 'kick', mood: 'angry', loop: false },
    ping: { motion: 'idle', mood: 'neutral' },
    tiaosheng: { motion: 'jump', mood: 'worried' },
    c_yaling: { motion: 'happy', mood: 'angry', shows: ['ling'] },
    mei: { motion: 'idle', mood: 'smug' },
    zhui: { motion: 'shout', mood: 'shocked' },
    fei: { motion: 'scared', mood: 'angry' },
  },
});
/**
 * Most of his acts are started by the cues, but feizou and animation are played by the level, when
 * he is kicked out and when he stays. In tui he faces left, since she stands at -205 and he at 95.
 */
const him = person('man', {
  wears: 'suit',
  color: 'navy',
  acts: {
    animation: { motion: 'crossArms', mood: 'bored' },
    hao: { motion: 'lookAround', mood: 'shocked' },
    huai: { motion: 'laugh', mood: 'smug' },
    daiji2: { motion: 'bow', mood: 'love' },
    feizou: { motion: 'leave', mood: 'dizzy' },
    tui: { motion: 'push', mood: 'smug', view: 'left' },
  },
});
/**
 * The lipstick stays hidden until wen, which the cues start on the line win3, when she asks about
 * the shade.
 */
const other = person('beauty', {
  wears: 'sundress',
  color: 'pink',
  slots: { kouhong: { icon: 'lipstick', at: 'handRight', size: 80, hidden } },
  acts: {
    animation: { motion: 'idle', mood: 'smug' },
    wen: { motion: 'give', mood: 'happy', shows: ['kouhong'] },
    feizou: { motion: 'leave', mood: 'shocked' },
  },
});

/**
 * Six steps, each with its cards under the names that the level and the test runs use. Where a
 * step has `of` and `made`, the right answer isn't on the table at first: c_yaling and c_food give
 * jianfei, and red, orange and pink give yujie. Wrong cards often repeat the look their step
 * hides, so maojin leaves her dirty although zangdongxi goes. The names hidden in the dressing
 * step are the keys of FIGURES with _2 added, and must follow them. The rope shares her x of -205,
 * so that she jumps inside it.
 */
export default makeOverScene({
  id: 26985,
  name: '变美也要配方',
  title: '帮她变成御姐',
  TimerNum: 150,
  levelType: '变美',
  who: 'nv',
  speaks: 'nv_talk',
  joint: '+',
  view: { at: [0, -95], width: 740 },
  bubbles: {
    nv_talk: { at: [-215, 178] },
    nan_talk: { at: [85, 178], tail: 'right' },
    nv2_talk: { at: [285, 130], tail: 'right', voice: 'girl' },
  },
  vain: {
    nan: ['nan_talk', '别看了，没结果的'],
    before_4: { nv2: ['nv2_talk', '姐姐，你衣服上有粥'] },
    nv2: ['nv2_talk', '姐姐，你用的啥牌子'],
  },
  lines: {
    '10001': ['nan_talk', '咱俩分手吧，她会化妆'],
    '10002': ['nv2_talk', '姐姐你别难过，你头上发芽了'],
    '10003': ['nv_talk', '等着，五分钟，错一样算我输'],
    win: ['nan_talk', '宝贝，我刚才说着玩的'],
    win2: ['nv_talk', '你谁呀，挡着我的光了'],
    win3: ['nv2_talk', '姐姐，口红啥色号呀'],
    win4: ['nv_talk', '哎，飞回来，口红是我的'],
    spoilt: ['nv_talk', '错了一样，他看见还得走，这回白忙'],
    lose: ['nan_talk', '等半天，就这'],
    lose2: ['nv_talk', '别推，上个月饭钱还没还我'],
  },
  steps: [
    {
      asks: '泥都结壳了，冲不动，也擦不掉',
      hides: ['zangdongxi'],
      cards: {
        yuqiu: ['浴球', 'icon:sponge', '搓下来的泥，够种一棵树'],
        maojin: ['毛巾', 'towel', '没洗先擦，脏得更均匀了', { look: 'dirty' }],
        shui: ['清水', 'icon:bucket', '以前是脏，现在是又湿又脏', [{ look: 'dirty' }, { look: 'wet' }]],
      },
    },
    {
      asks: '腿毛得走，可隔壁宝宝刚睡着',
      hides: ['tuimao', 'pangmeimao'],
      cards: {
        tuomaogao: ['脱毛膏', 'tube', '一抹就掉，连眉毛都听话了'],
        lazhi: ['脱毛蜡纸', waxStrips, '撕了一下，整栋楼都醒了', [{ look: 'legHair' }, { look: 'tears' }]],
        maoyizhen: ['毛衣针', 'knittingNeedles', '织了半天，毛还在腿上', [{ look: 'legHair' }, { look: 'monobrow' }]],
      },
    },
    {
      asks: '光饿不行，光练也不行，得搭着来',
      tips: '拖动哑铃到低碳餐，|选“合理减肥”',
      hides: ['ti', 'yifu'],
      cards: {
        c_yaling: ['哑铃', 'dumbbell', '练猛了，哑铃都喊我姐', [{ body: 'muscular' }, { ...HOME, build: 'muscular' }]],
        c_food: [
          '低碳餐',
          'icon:green-salad',
          '吃了一礼拜草，路过兔子都让我',
          [{ body: 'slim' }, { ...HOME, build: 'slim' }],
        ],
        tiaosheng: ['跳绳', 'skippingRope', '跳了一下，歇了三天', [{ body: 'plump' }, { ...HOME, build: 'plump' }]],
      },
      of: ['c_yaling', 'c_food'],
      made: {
        jianfei: [
          '合理减肥',
          together('dumbbell', 'icon:green-salad'),
          '又吃又动，裤子总算下班了',
          [{ body: 'normal' }, HOME],
        ],
      },
    },
    {
      asks: '穿哪件，能让他把话咽回去',
      hides: ['tiaosheng_2', 'c_yaling_2', 'c_food_2', 'jianfei_2'],
      cards: {
        yujiezhuang: ['大胆御姐装', outfit('evening', { color: 'wine' }), '后背是露的，便宜蚊子了', GOWN],
        weiqun: ['围裙居家服', 'apron', '穿这个，他当我是来拖地的', { wear: 'maid' }],
        bengdai: ['绷带', 'bandage', '我是失恋，不是骨折', [{ wear: 'rags' }, { look: 'bandage' }]],
      },
    },
    {
      asks: '脑子也得换，他说我离了他不行',
      cards: {
        kaoziji: [
          '靠自己',
          drawProp('magazine', { color: 'teal' }),
          '第一页就写着，先要回上月饭钱',
          { icon: 'draw:magazine', color: 'teal', at: 'handRight', size: 100 },
        ],
        qingshang: [
          '高情商',
          drawProp('magazine', { color: 'orange' }),
          '学会了，骂人前先说谢谢',
          { icon: 'draw:magazine', color: 'orange', at: 'handRight', size: 100 },
        ],
        tianchong: [
          '甜甜恋爱',
          drawProp('magazine', { color: 'pink' }),
          '看完了，我先原谅他五分钟',
          { icon: 'draw:magazine', color: 'pink', at: 'handRight', size: 100 },
        ],
      },
    },
    {
      asks: '这三支口红，哪支都差一口气',
      tips: '拖动红口红和橘口红到粉口红，|选“御姐妆容”',
      cards: {
        red: ['红口红', drawProp('lipstick', { color: 'red' }), '像刚偷吃了草莓', { look: 'lipstick', color: 'red' }],
        orange: [
          '橘口红',
          drawProp('lipstick', { color: 'orange' }),
          '像刚偷吃了橘子',
          { look: 'lipstick', color: 'orange' },
        ],
        pink: [
          '粉口红',
          drawProp('lipstick', { color: 'pink' }),
          '像刚偷吃了桃子',
          { look: 'lipstick', color: 'pink' },
        ],
      },
      of: ['red', 'orange', 'pink'],
      made: {
        yujie: [
          '御姐妆容',
          'makeup',
          '现在我看谁，谁就站直',
          [{ look: 'makeup' }, { look: 'lipstick', color: 'wine' }, { hair: 'wavy', color: 'black' }],
          ['toufa'],
        ],
      },
    },
  ],
  cues: {
    right: { nan: 'hao', nv: 'hao' },
    wrong: { nan: 'huai', nv: 'daiji' },
    ask: { nv: 'daiji' },
    3: { nv: 'ping' },
    4: { nv: 'ping' },
    5: { nv: 'mei' },
    6: { nv: 'mei' },
    win: { nan: 'daiji2', nv: 'lai' },
    win4: { nv: 'zhui' },
    win3: { nv2: 'wen' },
    lose2: { nv: 'fei', nan: 'tui' },
  },
  game: {
    keting: picture(backdrop('livingRoom')),
    nv2: figure(other, { at: [285, -395], scale: 0.98 }),
    nan: figure(him, { at: [95, -395], scale: 1.02 }),
    sheng: picture(SWINGING_ROPE, { at: [-205, -150], size: [330, 560], hidden }),
    nv: figure(her, { at: [-205, -395], scale: 1.04 }),
  },
});
