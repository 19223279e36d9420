// She lifts, and her coach has eyes only for a beauty who walks in. The beauty was his last
// pupil, and shows behind his back how it is done: she airs her wig, has salad on her teeth, squats.

import { byItself, person } from '../../../art/index.ts';
import { backdrop, collage, figure, picture } from '../../../workshop/kit/index.ts';
import { carried, makeOverScene, together } from './makeOver.scene.ts';

/**
 * Used as a shorthand property, for slots that an act or cue brings out and for the props that
 * wait for their moment.
 */
const hidden = true;
/**
 * The same shirt serves two bodies. The pupil starts in it with a round build, and the card
 * shendun puts it back without that build on a normal body, so she slims down without a change of
 * clothes.
 */
const SHIRT = { wear: 'tshirt', color: 'green' } as const;
/**
 * Shared in the same way as the shirt, by pang_ku and by the card shendun.
 */
const SHORTS = { wear: 'shorts', color: 'black' } as const;

/**
 * She wears 'nothing' because her clothes are slots, which lets the card shendun take off pang,
 * pang_yi and pang_ku together. Other steps remove han, mao and wei by name, so these keys must
 * agree with the hides lists. The barbell gang is seen only during ju; when the cue 10003 moves
 * her on to kan, ganglin appears as a barbell on the ground. The scene mirrors her with a scale of
 * -1, which also turns the sideways offsets of what she wears; the question mark of the card
 * jianfei has flip set for that reason.
 */
const pupil = person('woman', {
  hair: 'tangled',
  hairColor: 'chestnut',
  wears: 'nothing',
  mood: 'worried',
  slots: {
    pang: { body: 'round' },
    pang_yi: { ...SHIRT, build: 'round' },
    pang_ku: { ...SHORTS, build: 'round' },
    han: { look: 'sweat' },
    mao: { look: 'armHair' },
    gang: { icon: 'draw:barbell', at: 'chest', size: 330, dy: 40, hidden },
    wei: { icon: 'draw:stink', at: 'beside', size: 130, dy: -200 },
  },
  acts: {
    ju: { motion: 'carry', mood: 'dizzy', shows: ['gang'] },
    kan: { motion: 'crossArms', mood: 'angry' },
    ti: { motion: 'kick', mood: 'smug' },
    xiu: { motion: 'dance', mood: 'happy' },
    fei: { motion: 'flung', mood: 'shocked' },
  },
});
/**
 * Makes a single sneaker, so that one foot can lose its shoe. The right one turns up twice: on the
 * coach, and by itself in the hand of the beauty after the last kick.
 */
const shoe = (foot: 'L' | 'R') => ({ shoes: 'sneakers', color: 'red', foot }) as const;
/**
 * His own shoes are 'none', and the two sneakers are slots. The act tong hides only xie2, which
 * leaves him with one shoe on when lose3 is spoken. The plasters tie and tie2 start hidden and
 * come out in the act mao, during the fourth step, while the tape lies on the bench; the cue of
 * the fifth step puts him back to mi.
 */
const coach = person('athlete', {
  mood: 'happy',
  shoes: 'none',
  slots: {
    xie1: shoe('L'),
    xie2: shoe('R'),
    shao: { icon: 'draw:whistle', at: 'neck', size: 60, dy: 30 },
    tie: { look: 'plaster', hidden },
    tie2: { icon: 'adhesive-bandage', at: 'chest', size: 90, dx: 20, dy: 60, z: 99, hidden },
  },
  acts: {
    jiao: { motion: 'shout', mood: 'happy' },
    mao: { motion: 'still', mood: 'cry', shows: ['tie', 'tie2'] },
    mi: { motion: 'clap', mood: 'love' },
    fei: { motion: 'flung', mood: 'shocked' },
    ti: { motion: 'kick', mood: 'bored' },
    tong: { motion: 'shake', mood: 'dizzy', hides: ['xie2'] },
  },
});
/**
 * Her acts are the hints. liang and zha take the hair off her head and put the wig in her hand, ya
 * shows the leaf on her teeth, and dun is the squat, timed by the cues for the first three steps.
 * In he the coach's shoe appears at the hand that holds the glass, which is what her line in lose3
 * complains about.
 */
const beauty = person('beauty', {
  wears: 'tshirt',
  color: 'pink',
  hair: 'ponytail',
  hairColor: 'chestnut',
  slots: {
    kuzi: { wear: 'trousers', color: 'plum' },
    xie: { icon: byItself(shoe('R')), at: 'handRight', size: 80, dy: -46, turn: 60, hidden },
    bei: { icon: 'draw:glassOfWater', at: 'handRight', size: 76 },
    jia: { icon: 'draw:wig', at: 'handLeft', size: 130, dx: 46, z: 99, hidden },
    cai: { look: 'leafOnTeeth', hidden },
  },
  acts: {
    liang: { motion: 'still', mood: 'happy', hides: ['hair'], shows: ['jia'] },
    zha: { motion: 'still', mood: 'wink', hides: ['hair'], shows: ['jia'] },
    ya: { motion: 'still', mood: 'joy', shows: ['cai'] },
    dun: { pose: 'crouch', mood: 'happy' },
    xiao: { motion: 'nod', mood: 'wink' },
    he: { motion: 'still', mood: 'shocked', shows: ['xie'] },
  },
});

/**
 * The cues bring the hints in time with the questions. The beauty starts at x -620, outside a view
 * that is 740 wide and so ends near -370, and the cue 10002 brings her to -265. The tape is in
 * sight only from step four until step five. A card lists its label, picture and line, then what
 * it puts on the pupil, and shendun also what it takes off. In the last two steps neither part is
 * right alone: of names the two cards to join, and made holds the card to choose.
 */
export default makeOverScene({
  id: 27988,
  name: '健身房逆袭',
  title: '帮助右边的女生变美',
  sounds: { bgm: { music: 'party' }, once_10002: { sound: 'sparkle' }, once_10003: { sound: 'drop' } },
  loses: { at: 'end', back: 'first', offer: '点击复活按钮复活到错误操作前' },
  levelType: '变美',
  who: 'nvzhu',
  speaks: 'nv_talk',
  view: { at: [0, -10], width: 740 },
  bubbles: {
    nv_talk: { at: [185, 215], who: 'nvzhu', tail: 'right' },
    nan_talk: { at: [-50, 190] },
    mei_talk: { at: [-260, 170], voice: 'girl' },
  },
  lines: {
    '10001': ['nan_talk', '再来一个，我看着你呢'],
    '10002': ['nan_talk', '美女坐这儿，我给你续水'],
    '10003': ['nv_talk', '我也要变美，让他给我倒水'],
    win: ['nan_talk', '哇，你练得真好，加个好友'],
    win2: ['nv_talk', '花心大萝卜，走你'],
    win3: ['mei_talk', '上个月我也是这么毕业的'],
    lose: ['nv_talk', '教练，你看我练得怎么样'],
    lose2: ['nan_talk', '别吵，我正看美女呢'],
    lose3: ['mei_talk', '教练，你鞋飞我水杯里了'],
  },
  steps: [
    {
      asks: '我一头汗，她咋就不热',
      tips: '步骤一：选假发',
      hides: ['hair', 'han'],
      cards: {
        jiafa: [
          '假发',
          byItself({ hair: 'ponytail', color: 'chestnut' }),
          '换好了，她冲我眨了眨眼',
          { hair: 'ponytail', color: 'chestnut' },
        ],
        xifashui: [
          '洗发水',
          'pumpBottle',
          '一出汗，头上自己起泡',
          [
            { hair: 'tangled', color: 'chestnut' },
            { icon: 'draw:foam', at: 'head', size: 160, dy: 54 },
          ],
        ],
        juanfa: ['卷发棒', 'curlingIron', '湿的也敢烫，跟煮面一样', { hair: 'curly', color: 'chestnut' }],
      },
    },
    {
      asks: '我肚子直叫，她咋光冲我笑',
      tips: '步骤二：选减脂餐',
      cards: {
        jianzhi: ['减脂餐', 'icon:green-salad', '原来她牙上那片，就是这个'],
        shuyao: ['束腰', 'belt', '勒住了，肚子在里面喊饿', { look: 'belt' }],
        jianfei: [
          '减肥药',
          'medicineBottle',
          '说明书第一条，请先吃饭',
          { icon: 'question-mark', at: 'head', size: 90, dx: -92, dy: 64, flip: true },
        ],
      },
    },
    {
      asks: '该练腿了，她咋矮了一截',
      tips: '步骤三：选深蹲',
      errorTips: '您的操作已失误，正确操作为【 步骤三：选深蹲】',
      cards: {
        shendun: [
          '深蹲',
          'icon:leg',
          '腿上有劲了，先攒着',
          [{ body: 'normal' }, SHIRT, SHORTS],
          ['pang', 'pang_yi', 'pang_ku'],
        ],
        paobu: ['跑步', 'treadmill', '跑了三公里，人还在原地', { look: 'sweat' }],
        kaihe: [
          '开合跳',
          collage(['icon:person-cartwheeling', 0, 0, 100, 180]),
          '跳得太响，楼下送了双拖鞋上来',
          { look: 'slap' },
        ],
      },
    },
    {
      asks: '胳膊毛得一起走，别走成教练那样',
      tips: '步骤四：选脱毛膏',
      hides: ['mao'],
      cards: {
        tuomaogao: ['脱毛膏', 'tube', '胳膊一凉，原来毛还挺保暖'],
        guamaodao: ['刮毛刀', 'icon:razor', '刮着刮着，那头又长出来了', { look: 'armHair' }],
        niezi: ['镊子', 'tweezers', '一根一根来，明年见', { look: 'armHair' }],
      },
    },
    {
      asks: '脸往下掉，气色也往下掉',
      tips: '步骤五：拖动瘦脸贴和化妆品组合成瘦脸套装，|选瘦脸套装',
      hides: ['face'],
      cards: {
        shoulian: ['瘦脸贴', 'tape', '贴完笑不动了，我很开心', [{ face: 'neutral' }, { look: 'plaster' }]],
        huazhuang: ['化妆品', 'makeup', '汗一流，脸搬到衣服上了', [{ face: 'worried' }, { look: 'dirty' }]],
        mianju: [
          '面具',
          'demonMask',
          '前台问我会员卡，没问我是谁',
          [{ face: 'angry' }, { icon: 'draw:demonMask', at: 'face', size: 150 }],
        ],
      },
      of: ['shoulian', 'huazhuang'],
      made: {
        lianzhuang: [
          '瘦脸套装',
          together('tape', 'makeup'),
          '这下刷脸，手机该不认识我了',
          [{ face: 'smug' }, { look: 'makeup' }],
        ],
      },
    },
    {
      asks: '就剩汗味，香水压不住，得又洗又喷',
      tips: '步骤六：拖动清新剂和沐浴露组合成清洗套装。|选清洗套装',
      hides: ['wei'],
      cards: {
        xiangshui: [
          '香水',
          'perfume',
          '汗味没走，还多了个伴',
          { icon: 'draw:stink', at: 'beside', size: 150, dy: -200 },
        ],
        muyulu: [
          '沐浴露',
          'pumpBottle',
          '光打泡，没人告诉我关水',
          { icon: 'draw:bubbles', at: 'beside', size: 150, dy: -200 },
        ],
        qingxinji: [
          '清新剂',
          'sprayBottle',
          '谁把车里的味道喷出来了',
          { icon: 'draw:stink', at: 'beside', size: 150, dy: -200 },
        ],
      },
      of: ['muyulu', 'qingxinji'],
      made: {
        qingxi: [
          '清洗套装',
          together('pumpBottle', 'sprayBottle'),
          '香得器材都想跟我回家',
          { icon: 'cherry-blossom', at: 'head', size: 62, dx: 46, dy: 22 },
        ],
      },
    },
  ],
  cues: {
    '10001': { nvzhu: 'ju', nan: 'jiao' },
    '4': { tuomao: true, mei: 'animation', nan: 'mao' },
    '5': { tuomao: false, nan: 'mi' },
    '10002': { mei: { x: -265 }, nan: 'mi' },
    '10003': { nvzhu: 'kan', ganglin: true },
    '1': { nvzhu: 'animation', mei: 'liang' },
    jiafa: { mei: 'zha' },
    '2': { mei: 'ya' },
    '3': { mei: 'dun' },
    win: { nvzhu: 'xiu' },
    win2: { nvzhu: 'ti', nan: 'fei' },
    win3: { mei: 'xiao', nvzhu: 'xiu' },
    lose: { nvzhu: 'xiu' },
    lose2: { nan: 'ti', nvzhu: 'fei' },
    lose3: { nan: 'tong', mei: 'he' },
  },
  game: {
    jianshen: picture(backdrop('gym')),
    mei: figure(beauty, { at: [-620, -385], scale: 0.9 }),
    nan: figure(coach, { at: [-50, -390], scale: 0.9 }),
    ganglin: picture('barbell', { stands: [200, -392], size: 330, hidden }),
    nvzhu: figure(pupil, { at: [200, -405], scale: [-1, 1] }),
    taped: picture(together('tweezers', 'tape'), { size: 170, hidden }),
  },
  // Lies on the bench. It makes something else of the tweezers, and nothing better.
  boxes: { tuomao: carried('tape', { at: [-155, -215], size: 76, hidden }) },
});
