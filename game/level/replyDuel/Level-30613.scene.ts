// A ghost comes back late from her holiday, and seven stand at the gate. Each of them wants to hear something nice, and not just anything. It is Sunday,
// and an eighth comes in his pyjamas.

import { animal, drawProp, drawUi, person } from '../../../art/index.ts';
import { backdrop, conversation, figure, group, hearts, picture, words } from '../../../workshop/kit/index.ts';
import { leftTalk, rightTalk } from './replyDuel.scene.ts';

/**
 * One pair of acts for all seven visitors at the gate, so that the same names, `talk` and `chi`,
 * fit whichever of them has the turn. The eating one is joyful because the level can end with a
 * meal: the `lose` lines speak of dipping in sugar, and then comes a burp. walker has her own
 * `talk`, in which she goes on floating. A visitor who needs another mood must get an object of
 * his own, as a change here reaches all seven.
 */
const ACTS = { talk: { motion: 'talk', mood: 'neutral' }, chi: { motion: 'eat', mood: 'joy' } } as const;
/**
 * Gives a visitor's place and size in the form `figure` takes, with `as const` making `at` a fixed
 * pair and not a list of numbers. Thus `behind(225, -190)` gives `at: [225, -190]` and `scale:
 * 0.56`, the size of the two scholars and the official; the cow and the horse pass 0.84 and 0.8,
 * the baby 0.62 and the old woman 0.6. From v1 to v7 the places run along the top from left to
 * right, down the right side and back along the bottom, so a new visitor has to fit into that
 * ring.
 */
const behind = (x: number, y: number, scale = 0.56) => ({ at: [x, y], scale }) as const;

/**
 * The first reply is the right one in each step, and `tips` repeats its button text, as with 肩膀真宽
 * for the first visitor, so change both together. Steps and visitors go by position: step three
 * speaks for v3. Moving a step also means renaming walker's slots `after_601_1` and `after_701_1`,
 * the box from step six and the page from step seven. One miss loses at once, hence the single
 * heart. The open gate in `after_win` has the same place and size as the closed one, so the gate
 * doesn't jump when it opens. `component` names the class that Level30613 extends.
 */
export default conversation({
  id: 30613,
  component: 'BarredWayLevel',
  name: '嘴甜过鬼门关',
  title: '嘴甜一点，混进鬼门关',
  loses: { at: 1 },
  levelType: '搞笑',
  view: {
    at: [0, -72],
    width: 750,
    of: {
      guan0: picture(backdrop('hauntedHouse', 'creepy')),
      men0: picture('palaceGate', { stands: [0, -330], size: 560 }),
      niu0: figure(animal('cow', { color: 'brown' }), { at: [-235, -455], scale: 1.4 }),
      ma0: figure(animal('horse'), { at: [235, -455], scale: [-1.35, 1.35] }),
      gui0: figure(
        person('girl', {
          skin: 'pale',
          hair: 'long',
          hairColor: 'black',
          wears: 'sundress',
          color: 'white',
          mood: 'shy',
        }),
        { at: [0, -440], scale: 1.15 },
      ),
    },
  },
  bubbles: {
    me_talk: { ...leftTalk(135), who: 'walker' },
    ta_talk: { ...rightTalk(165), voice: 'man', who: 'anybody' },
    wang_talk: { at: [150, -85], tail: 'right', mood: 'happy', who: 'after_win2' },
  },
  asks: 'ta_talk',
  replies: 'me_talk',
  lines: {
    start: ['me_talk', '放假回人间，多玩了三天'],
    start2: ['me_talk', '看门的都爱听好话，我试试'],
    lose: ['ta_talk', '嘴不甜，那就蘸糖吃'],
    lose2: ['ta_talk', '嗝，就数嘴不甜'],
    win: ['me_talk', '门开了，赶上打卡没有'],
    win2: ['wang_talk', '今天星期天，你来干嘛'],
    win3: ['wang_talk', '来都来了，也夸我两句'],
  },
  steps: [
    {
      asks: '站住，我牛头天天举鬼，你敢迟到',
      tips: '牛头：肩膀真宽',
      replies: [
        ['肩膀真宽', '牛哥，你这肩膀又宽了一圈', '看出来啦，今早举了八十个'],
        ['牛角真亮', '牛哥，你这牛角真亮', '亮什么，昨天撞门上，还疼呢'],
        ['真牛', '牛哥，你真牛', '废话，我还能是羊吗'],
      ],
    },
    {
      asks: '还有我，你看我今天有啥不一样',
      tips: '马面：戴了花',
      replies: [
        ['戴了花', '马哥，这朵新头花，真衬你', '一天了，就你看出来，过去吧'],
        ['脸小了', '马哥，你脸小了', '小了，那我白长了'],
        ['换鞋了', '马哥，你换新鞋了', '我从来不穿鞋'],
      ],
    },
    {
      asks: '这身旧袍子，八百年才穿出这味',
      tips: '黑无常：越旧越值钱',
      replies: [
        ['越旧越值钱', '哥，这是古董，越穿越值钱', '识货，那我再穿八百年'],
        ['跟新的一样', '哥，这袍子跟新的一样', '新的，那我八百年白穿了'],
        ['穿白更帅', '哥，你穿白的更帅', '穿白的在后面，你夸他去吧'],
      ],
    },
    {
      asks: '大家都歇着，就我加班，累得吐舌头',
      tips: '白无常：你太辛苦了',
      replies: [
        ['你太辛苦了', '全阴间，就哥你最辛苦', '可算有人看见了，我先躺会儿'],
        ['真有精神', '哥，你真有精神', '有精神，那又得加一天'],
        ['舌头真好看', '哥，这舌头真好看', '好看啥，都晒干了'],
      ],
    },
    {
      asks: '别叫我小的，也别把我叫老了',
      tips: '小鬼：叫领导',
      replies: [
        ['叫领导', '领导好，领导亲自看门呀', '嗯，领导批准你迟到了'],
        ['叫小哥哥', '小哥哥好', '又带个小字'],
        ['叫爷爷', '爷爷好', '我牙还没长齐呢'],
      ],
    },
    {
      asks: '先喝婆婆的汤，喝一口忘一件事',
      tips: '孟婆：我打包',
      replies: [
        ['我打包', '太香了，舍不得喝，我打包', '这孩子，给你多加个蛋'],
        ['再来三碗', '太好喝了，再来三碗', '喝完了，你是谁呀'],
        ['先尝一口', '闻着真香，先尝一口', '好，那你来这干嘛的'],
      ],
    },
    {
      asks: '我写了一宿，你欠三天假',
      tips: '判官：字真好看',
      replies: [
        ['字真好看', '大人，这字能裱起来挂墙上', '真的呀，这一页撕给你了'],
        ['算得真准', '大人算得真准', '准吧，一天都跑不了'],
        ['记性真好', '大人记性真好', '那当然，你还迟到过八回'],
      ],
    },
  ],
  game: {
    yinjian: picture(backdrop('hauntedHouse', 'creepy')),
    men: picture('palaceGate', { stands: [0, -190], size: 560 }),
    after_win: picture(drawProp('palaceGate', { open: 1 }), { stands: [0, -190], size: 560, hidden: true }),
    menpai: picture(
      drawUi('pill', 220, 70),
      { at: [0, 322] },
      { zi: words('鬼门关', { letters: 40, color: '#ffd23f' }, { at: [0, 2] }) },
    ),
    walker: figure(
      person('girl', {
        skin: 'pale',
        hair: 'long',
        hairColor: 'black',
        wears: 'sundress',
        color: 'white',
        slots: {
          bao: { icon: 'luggage', at: 'handRight', size: 130 },
          after_601_1: { icon: 'takeout-box', at: 'handLeft', size: 90, hidden: true },
          after_701_1: { icon: 'page-with-curl', at: 'handLeft', size: 80, dy: -45, hidden: true },
        },
        acts: {
          animation: { motion: 'float', mood: 'worried' },
          talk: { motion: 'float', mood: 'happy' },
          ku: { motion: 'cry', mood: 'cry' },
          at_win2: { motion: 'float', mood: 'shocked' },
        },
      }),
      { at: [-128, -360], scale: 0.62 },
    ),
    visitors: group({
      v1: figure(
        animal('cow', { color: 'brown', slots: { shang: { look: 'plaster' } }, acts: ACTS }),
        behind(-215, -190, 0.84),
      ),
      v2: figure(
        animal('horse', { slots: { hua: { icon: 'hibiscus', at: 'head', size: 66 } }, acts: ACTS }),
        behind(10, -190, 0.8),
      ),
      v3: figure(
        person('scholar', {
          color: 'black',
          skin: 'pale',
          slots: { mao: { look: 'officialHat', color: 'black' } },
          acts: ACTS,
        }),
        behind(225, -190),
      ),
      v4: figure(
        person('scholar', {
          color: 'white',
          skin: 'pale',
          slots: {
            mao: { look: 'officialHat', color: 'white' },
            she: { icon: 'tongue', at: 'head', size: 66, dy: 128 },
          },
          acts: ACTS,
        }),
        behind(290, -330),
      ),
      v5: figure(
        person('baby', { skin: 'blue', mood: 'smug', slots: { jiao: { look: 'devilHornsHat' } }, acts: ACTS }),
        behind(200, -492, 0.62),
      ),
      v6: figure(
        person('oldWoman', { slots: { tang: { icon: 'draw:soup', at: 'handLeft', size: 110 } }, acts: ACTS }),
        behind(-10, -500, 0.6),
      ),
      v7: figure(
        person('official', { slots: { ben: { icon: 'open-book', at: 'handLeft', size: 110 } }, acts: ACTS }),
        behind(-230, -500),
      ),
    }),
    after_win2: figure(
      person('emperor', {
        wears: 'pyjamas',
        color: 'red',
        acts: { talk: { motion: 'talk', mood: 'sleepy' }, at_win3: { motion: 'talk', mood: 'shy' } },
      }),
      { at: [150, -500], scale: [-0.7, 0.7], hidden: true },
    ),
    maozi: picture('icon:luggage', { size: 90, hidden: true }),
    hearts: hearts(1),
  },
});
