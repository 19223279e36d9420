// She asks her boyfriend, Xiao Ming, eight questions about what he gave to Xiao
// Hong. She is writing a test for the second form, and Xiao Hong is seven.

import { drawProp, moving, person } from '../../../art/index.ts';
import { backdrop, collage, figure, picture } from '../../../workshop/kit/index.ts';
import { ground } from '../../../workshop/kit/interface.ts';
import { makeOverScene, together, touched } from '../sceneScore/makeOver.scene.ts';

/**
 * Lets an entry say just "hidden" for what is there from the start but not yet seen.
 */
const hidden = true;
/**
 * Offsets of the apples, where less is higher: three below, then two on top. A count takes the
 * first ones, so 2 gives the middle and the left apple, 3 the whole lower row and 5 the full pile.
 * More than 5 would still show five.
 */
const PILE = [
  [0, 0],
  [-52, 4],
  [46, 6],
  [-20, -34],
  [20, -34],
] as const;
/**
 * The picture on the card. Height counts upwards here, so y changes its sign; without that the two
 * upper apples would hang below the others.
 */
const apples = (count: number) =>
  collage(...PILE.slice(0, count).map(([x, y]) => ['icon:red-apple', x, -y, 52] as const));
/**
 * What he holds after a card is chosen. The result can be spread and shifted, as for the two
 * spoons, of which the second lies 34 further right so that both are seen.
 */
const held = (icon: string, size = 120) => ({ icon, at: 'handLeft', size }) as const;

/**
 * The same pile in his hand, as one entry for each apple. Here the offsets are used as they are,
 * since dy counts downwards.
 */
const heldApples = (count: number) =>
  PILE.slice(0, count).map(([dx, dy]) => ({ icon: 'red-apple', at: 'handLeft', size: 52, dx, dy }) as const);

/**
 * The phone in his pocket is not part of him: `dou`, `daikou` and the box `kou` have places of
 * their own near x 74. Whoever moves him has to move these three along. The pocket comes after the
 * phone and covers its lower part: the phone reaches up to about -183, the pocket only to -212.
 */
const him = person('man', {
  wears: 'casual',
  color: 'green',
  mood: 'happy',
  slots: {
    shouji: { icon: 'mobile-phone', at: 'handLeft', size: 84, hidden },
  },
  acts: {
    daiji: { motion: 'idle', mood: 'worried' },
    hao: { motion: 'talk', mood: 'smug' },
    ku: { motion: 'shake', mood: 'cry' },
    leng: { motion: 'still', mood: 'shocked' },
    na: { motion: 'giveLeft', mood: 'cry' },
  },
});
/**
 * Her acts go by the names in the cues: "wen" while she asks, "hao" after a right answer, and
 * "huai" after a wrong one and at the lost end. She holds the exercise book from the first
 * question on, long before the winning line explains it.
 */
const her = person('woman', {
  hair: 'bun',
  wears: 'cardigan',
  color: 'pink',
  slots: {
    jing: { look: 'glasses' },
    juan: { icon: 'draw:exerciseBook', at: 'handLeft', size: 110 },
  },
  acts: {
    daiji: { motion: 'write', mood: 'neutral' },
    wen: { motion: 'talk', mood: 'neutral', view: 'side' },
    hao: { motion: 'nod', mood: 'smug' },
    huai: { motion: 'handsOnHips', mood: 'angry' },
    xiao: { motion: 'laugh', mood: 'joy' },
  },
});
/**
 * Hidden until the door is opened in step 7. The cue "did7" then shows her together with the open
 * door, which stands almost exactly where the shut one is, so the two doors have to be moved
 * together.
 */
const girl = person('schoolgirl', {
  hair: 'twinTails',
  slots: { ben: { icon: 'draw:exerciseBook', at: 'handLeft', size: 90 } },
  acts: { daiji: { motion: 'wave', mood: 'happy' }, xian: { motion: 'handsOnHips', mood: 'bored' } },
});

/**
 * A single wrong card loses. In the first six steps the first card is right; in steps 7 and 8 all
 * the cards are wrong, and only a deed helps: two taps on the door within 0.3 seconds, or a swipe
 * up on the pocket and a tap on the phone. Steps are counted from 1 in "did7", "before_8" and the
 * cue "7", so a step put in before them means renaming these. The words under `vain` answer a
 * touch on the door or pocket that does not fit the step.
 */
export default makeOverScene({
  id: 27379,
  name: '女友的八道题',
  title: '帮小明答对女友的八道题',
  set: { doubleTapSeconds: 0.3, swipeReach: 30 },
  loses: { at: 1 },
  levelType: '动脑',
  who: 'nan',
  speaks: 'nan_talk',
  view: { at: [0, 20], width: 740 },
  bubbles: {
    nv_talk: { at: [-215, 182] },
    nan_talk: { at: [60, 182], tail: 'right' },
    hong_talk: { at: [245, 90], tail: 'right' },
  },
  vain: {
    before_7: { men: ['nv_talk', '看门干嘛，看题'] },
    after_8: { men: ['nv_talk', '门开着呢，看题'] },
    after_7: { men: ['nan_talk', '门有点紧，得敲两下'] },
    before_8: { kou: ['nv_talk', '手机先放着，做题'] },
  },
  lines: {
    '10001': ['nv_talk', '小明，帮我答八道题，一道都不能错'],
    '10002': ['nan_talk', '就几道算术题，怎么一股醋味'],
    praise: ['nv_talk', '嗯，给你打个钩'],
    win: ['nv_talk', '我给二年级出卷子，你慌什么'],
    win2: ['hong_talk', '小明是我同桌，叔叔你哪位'],
    lose: ['nv_talk', '错一道，你跟小红过吧'],
    lose2: ['nan_talk', '小红到底是谁呀'],
  },
  steps: [
    {
      asks: ['nv_talk', '小明有五个苹果，给了小红三个'],
      tips: '选“五个苹果”',
      cards: {
        wuge: ['五个苹果', apples(5), '一个都没给，五个全是你的', heldApples(5)],
        liangge: ['两个苹果', apples(2), '给完还剩俩，咱们凑合吃', heldApples(2)],
        sange: ['三个苹果', apples(3), '是她先开口要的', heldApples(3)],
      },
    },
    {
      asks: ['nv_talk', '小明走去小红家，要几分钟'],
      cards: {
        tuoxie: ['拖鞋', 'slippers', '不去，我拖鞋都拿出来了', held('draw:slippers')],
        paoxie: ['跑鞋', 'icon:running-shoe', '穿这双，五分钟就到', held('running-shoe')],
        ditu: ['地图', 'icon:world-map', '不用地图，那条路我熟', held('world-map')],
      },
    },
    {
      asks: ['nv_talk', '水池一边放水，一边漏水'],
      cards: {
        banshou: ['扳手', 'icon:wrench', '我这就去修，你站着别动', held('wrench')],
        jisuanqi: ['闹钟', 'icon:alarm-clock', '先看看几点漏完', held('alarm-clock')],
        yazi: ['游泳圈', 'icon:ring-buoy', '等放满了，我下去游会', held('ring-buoy')],
      },
    },
    {
      asks: ['nv_talk', '鸡和兔关一个笼子，几只脚'],
      cards: {
        longzi: ['再来个笼子', 'birdcage', '先分开住，影响不好', held('draw:birdcage', 140)],
        huoguo: ['火锅', 'hotpot', '炖一只，剩下的就好数了', held('draw:hotpot')],
        wazi: ['袜子', 'icon:socks', '我给她俩一人织一双', held('socks')],
      },
    },
    {
      asks: ['nv_talk', '小明和小红对着走，几点碰上'],
      cards: {
        diaotou: ['掉头', 'icon:right-arrow-curving-left', '碰不上，我掉头给你买奶茶了', held('bubble-tea', 110)],
        mingui: ['玫瑰', 'icon:rose', '八点整，我从来不迟到', held('rose')],
        wangyuan: ['望远镜', 'icon:telescope', '不用算，我已经看见她了', held('telescope')],
      },
    },
    {
      asks: ['nv_talk', '一块蛋糕，小明和小红怎么分'],
      tips: '选“整块蛋糕”',
      cards: {
        zhengkuai: [
          '整块蛋糕',
          'icon:birthday-cake',
          [
            ['nan_talk', '不分，都给你，我舔盘子'],
            ['nv_talk', '行，后两题可不是选择题'],
          ],
          held('birthday-cake'),
        ],
        dao: ['刀', 'icon:kitchen-knife', '一人一半，我很公平的', held('kitchen-knife')],
        liangshao: [
          '两把勺',
          together('icon:spoon', 'icon:spoon'),
          '不用分，我俩吃一个盘子',
          [held('spoon'), { ...held('spoon'), dx: 34 }],
        ],
      },
    },
    {
      asks: ['nv_talk', '小红在敲门，你不去开吗'],
      tips: '双击打开门',
      cards: {
        chuanglian: ['窗帘', 'curtains', '就说我不在，我先躲会', held('draw:curtains', 160)],
        xiangshui: ['香水', 'perfume', '等等，我喷一点', held('draw:perfume', 90)],
        baicai: ['行李箱', 'suitcase', '我突然想起来，今天要出差', held('draw:suitcase', 140)],
      },
      deed: [['hong_talk', '老师，我来交作业']],
    },
    {
      asks: ['nv_talk', '最后一题，小明手机里有什么'],
      tips: '上滑小明的口袋，|点击手机',
      cards: {
        suo: ['密码锁', 'icon:locked', '有密码，密码我刚忘了'],
        dianchi: ['空电池', 'icon:low-battery', '没电了，它说的，不是我说的'],
        matong: ['马桶', 'toilet', '掉马桶里了，就刚才'],
      },
      deed: ['全是计算器，我一题都没算出来'],
    },
  ],
  cues: {
    '10002': { nv: 'hao', nan: 'daiji' },
    ask: { nan: 'daiji', nv: 'wen' },
    right: { nan: 'hao', nv: 'hao' },
    wrong: { nv: 'huai' },
    '7': { men2: 'qiao' },
    did7: { menkai: true, hong: true, nan: 'leng' },
    did8: { nan: 'na' },
    win: { nv: 'xiao', nan: 'leng' },
    win2: { hong: 'xian' },
    lose: { nv: 'huai' },
    lose2: { nv: { x: -620 }, nan: 'ku' },
  },
  game: {
    room: picture(backdrop('room', 'evening')),
    hua: picture('bookshelf', { stands: [-60, -300], size: 330 }),
    men2: figure(moving({ shut: { what: drawProp('door'), at: [0, 0] } }, { daiji: 'still', qiao: 'shake' }), {
      at: [255, -320],
      scale: 1.05,
    }),
    menkai: picture(drawProp('door', { open: 1, beyond: '#cfe3f2' }), { stands: [257, -331], scale: 1.05, hidden }),
    hong: figure(girl, { at: [270, -400], scale: 0.72, hidden }),
    nv: figure(her, { at: [-230, -400], scale: 1.02 }),
    nan: figure(him, { at: [45, -400], scale: 1.02 }),
    dou: picture('icon:mobile-phone', { at: [74, -214], size: 62, angle: -8 }),
    daikou: picture(ground('#3f6fae', { size: [46, 40] }).art!, { at: [74, -232], size: [46, 40] }),
  },
  boxes: {
    men: touched([200, 400], { at: [255, -120] }),
    kou: touched([110, 110], { at: [74, -215] }),
    ping: touched([130, 130], { at: [-52, -170], hidden }),
  },
});
