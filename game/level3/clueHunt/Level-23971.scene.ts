// Somebody searches a star's rubbish every night, she says, and it must be the press. The press stopped coming ten years ago.

import { shape, group as turned } from '../../../art/draw.ts';
import { drawing, drawProp, moving, person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  collage,
  component,
  figure,
  group,
  photoOf,
  picture,
  portrait,
  words,
} from '../../../workshop/kit/index.ts';
import { clue, clueHunt, struckBy } from './clueHunt.scene.ts';

/** A moustache that has come loose. */
const askew = drawing(() => turned('rotate(24)', shape('0,-4 16,-6 34,6,0 14,7 0,3 -14,7 -34,6,0 -16,-6', '#2f2a3e')));

/**
 * `nvhai1` starts on 'pose' and `star4` on 'wait', while `star1` names no start. In the dressing
 * room `nvhai1` and the hidden `nvhai2` share the position [-240, -430] and the scale 0.92, so the
 * star and her disguised self can change places without a jump; move or resize one and the other
 * must follow. The sunglasses are repeated in the four other versions of her and stay on through
 * every disguise, which ties them all to this figure.
 */
const star = person('beauty', {
  hair: 'wavy',
  mood: 'smug',
  slots: { shades: { look: 'sunglasses' } },
  acts: {
    animation: { motion: 'handsOnHips', mood: 'smug' },
    pose: { motion: 'wave', mood: 'smug' },
    wait: { motion: 'lookAround', mood: 'joy' },
  },
});
/** Always from her better side. */
const better = person('beauty', {
  hair: 'wavy',
  mood: 'smug',
  view: 'left',
  slots: { shades: { look: 'sunglasses' } },
  acts: { animation: 'still' },
});
/**
 * Coat, hat and moustache go over the same wavy hair and sunglasses, so that the player can see
 * who is underneath. `slipped` and `stranger` write out this outfit again, so a change to the coat
 * or the hat has to be made in three places. They differ on purpose: `stranger` has no hair to
 * give her away in the street, and `slipped` wears the `askew` drawing on her face instead of the
 * moustache, for the third negative, whose caption says that the beard is crooked. `nvhai2` starts
 * on 'shy', hiding her eyes.
 */
const snooper = person('beauty', {
  hair: 'wavy',
  wears: 'trenchCoat',
  mood: 'shy',
  slots: {
    shades: { look: 'sunglasses' },
    hat: { look: 'detectiveHat' },
    beard: { look: 'moustache', color: 'black' },
  },
  acts: { animation: { motion: 'sneak', mood: 'shy' }, shy: { motion: 'coverEyes', mood: 'shy' } },
});
/** The same disguise after a long night. */
const slipped = person('beauty', {
  hair: 'wavy',
  wears: 'trenchCoat',
  mood: 'shy',
  slots: {
    shades: { look: 'sunglasses' },
    hat: { look: 'detectiveHat' },
    beard: { icon: askew, at: 'face', size: 66, dy: 32 },
  },
});
/** Nobody would know her. */
const stranger = person('beauty', {
  hair: 'none',
  wears: 'trenchCoat',
  slots: {
    shades: { look: 'sunglasses' },
    hat: { look: 'detectiveHat' },
    beard: { look: 'moustache', color: 'black' },
  },
  acts: { animation: 'sneak' },
});
/** Full of her own photos. */
const signedPhotos = collage(
  [drawProp('carton', { open: 1, inside: [] }), 0, 79, 272],
  [photoOf([better]), 0, 185, 180],
  ['carton', 0, 61, 176],
);
/**
 * The letter comes second, so it lies on top of the bouquet, smaller (40 against 100) and turned
 * by -12. It has to stay visible, because the clue is about the card: its writing is the same as
 * the star's own. Both are one picture, so a tap on either finds `flowers`.
 */
const withCard = collage(['icon:bouquet', 0, 0, 100], ['icon:love-letter', 22, 24, 40, -12]);
/**
 * Tints the three pictures of the right hand, while those of the left have no tint. That colour is
 * what the puzzle rests on: the note on the mirror says the key is held in the golden hand, and
 * the hint for `film` speaks of the golden hand on the right. One constant keeps the hand the same
 * gold as it goes from fist to pinched fingers to open palm.
 */
const GOLD = '#ffc83d';
/**
 * The sheet lies over the mirror, 62 against 110 and slightly turned, so the glass still shows
 * around it. The slash breaks the text into two lines, and the found line of `notes3` quotes the
 * same words unbroken, so change both together. The note is more than decoration: it tells the
 * player which of the two hands on the table to open.
 */
const withNote = collage(['icon:mirror', 0, 0, 110], [drawProp('sheet', { text: '钥匙攥/在金手里' }), -4, 8, 62, 5]);
/**
 * Where the table stands. What lies on it doesn't use this constant: the hands and their touch
 * areas are at x -75 and 95, evenly around the table's x, as (-75 + 95) / 2 = 10, the key waits
 * hidden at the right hand's place, and the compact is at [10, -225]. Moving the table means
 * moving these by hand, each hand together with its area.
 */
const TABLE = [10, -414] as const;
/**
 * Its x of 285 lines up the chest of drawers, the open drawer, the negatives, the alarm clock and
 * the lock. The y is used just once, for the chest, which stands at -425 + 18 = -407; the others
 * have heights of their own, such as -285 for both the lock and the open drawer that belongs in
 * its place. A change of x carries everything along, a change of y the chest alone.
 */
const DRAWERS = [285, -425] as const;
/**
 * The middle of the window. The coat hangs 10 lower, at [130, 100], and the curtain takes the x
 * but is set at y 5, because it is placed as a figure and not as a picture like the window. The
 * coat starts hidden and the curtain carries a `BlockInput`, so the curtain has to be dealt with
 * first, as the hint says: swipe it up, then tap the coat.
 */
const CURTAIN = [130, 110] as const;

/**
 * Three clues, `secret`, `magazine` and `film`, have a last argument with the contents of a
 * close-up, and their hints end with a step to tap once more after looking. `film` is the longest
 * chain: open the golden hand, drag the key to the lock, tap the negatives, tap again. Its
 * close-up sets three portraits at x -220, 0 and 220 with a caption under each: left side, left
 * side, beard crooked. The third is what gives the star away. The first two scenes have no
 * `question`; the one in the third sums up the whole case.
 */
export default clueHunt({
  id: 23971,
  name: '别翻那个垃圾桶',
  levelType: '找茬',
  view: { at: [0, -110], width: 720 },
  TimerNum: 300,
  teller: 'man',
  bubbles: { talkStar: { at: [-175, 80], who: 'nvhai2', mood: 'sad' } },
  vain: {
    mubu: ['', '帘子后面鼓着一块，别的查完再掀'],
    yaoshiRect: ['', '抽屉锁着，钥匙不在锁上'],
  },
  lines: {
    win1: ['talkStar', '十年没人来翻了，我不翻谁翻'],
    win2: ['', '今晚我来翻吧，您早点睡'],
  },
  sounds: { clang: { sound: 'crash' }, steps: { sound: 'steps' }, cloth: { sound: 'swipe' }, creak: { sound: 'door' } },
  scenes: {
    1: {
      title: '查查谁在盯着她',
      opens: ['大明星露露报了案\n说记者天天半夜翻她的垃圾桶', 3.5],
      picture: {
        living: picture(backdrop('livingRoom')),
        star1: figure(star, { at: [-235, -430], scale: 0.95 }),
      },
      clues: {
        trophy: clue(
          'icon:trophy',
          { at: [50, -145], size: 100 },
          '奖杯',
          '奖杯坐沙发正中间，她自己站着',
          '点击沙发上的奖杯',
        ),
        paper: clue(
          'icon:newspaper',
          { at: [-90, -404], size: 96 },
          '报纸',
          '头版又登了别人，她扔地上了',
          '点击地上的报纸',
        ),
        telephone: clue(
          'icon:telephone',
          { at: [150, -160], size: 84 },
          '电话',
          '电话擦得锃亮，就是没响过',
          '点击沙发上的电话',
        ),
        flowers: clue(
          withCard,
          { at: [130, -404], size: 100 },
          '花',
          '粉丝送的花，卡片跟她的字一模一样',
          '点击地上的花',
        ),
        signed: clue(
          signedPhotos,
          { stands: [275, -430], size: 100 },
          '签名照',
          '签名照印了一万张，送出去一张',
          '点击右下角的箱子',
        ),
        glasses: clue(
          'icon:sunglasses',
          { at: [-50, -165], size: 84 },
          '墨镜',
          '在家也戴墨镜，怕沙发认出她',
          '点击沙发上的墨镜',
        ),
        calendar: clue(
          'icon:tear-off-calendar',
          { at: [10, 100], size: 90 },
          '日历',
          '日历天天写着：今天会被偷拍',
          '点击墙上的日历',
        ),
        secret: clue(
          photoOf([better]),
          { at: [300, 80], size: 96 },
          '偷拍照',
          '记者偷拍的照片，张张都是左脸',
          '点击右边墙上的照片，|看完再点一下',
          {
            left1: picture(portrait(better), { at: [-170, 120], size: 260, angle: 6 }),
            left2: picture(portrait(better, '#bfe6ff'), { at: [150, 60], size: 260, angle: -7 }),
            told: words('偷拍的，没修图', { letters: 46, color: '#ffffff' }, { at: [0, -170] }),
          },
        ),
        magazine: clue(
          'magazine',
          { at: [20, -404], size: 84 },
          '杂志',
          '投稿的记者没要稿费，还倒贴了五百',
          '点击地上的杂志，|看完再点一下',
          {
            page: picture(drawProp('magazine', { high: 560 }), { at: [0, 80] }),
            told1: words('第98页右下角有她', { letters: 46, color: '#ffffff' }, { at: [0, -260] }),
          },
        ),
      },
    },
    2: {
      title: '守住那个垃圾桶',
      opens: ['记者每晚十二点来\n我们蹲到了垃圾桶对面', 3],
      picture: {
        street: picture(backdrop('street', 'night')),
        lajitong1: picture('bin', { stands: [40, -399], scale: 1.05 }),
        lajitong2: picture(drawProp('bin', { tipped: 1, full: 1 }), { stands: [39, -399], scale: 1.05, hidden: true }),
      },
      clues: {
        heel: clue(
          'icon:high-heeled-shoe',
          { at: [-255, -404], size: 96 },
          '高跟鞋',
          '记者跑丢一只高跟鞋，十厘米的',
          '点击地上的高跟鞋',
        ),
        lipstick: clue(
          'icon:lipstick',
          { at: [-165, -404], size: 80 },
          '口红',
          '翻桶之前，他还补了个妆',
          '点击地上的口红',
        ),
        lamp: clue(
          drawProp('streetLamp', { on: 1 }),
          { stands: [-290, -290] },
          '灯',
          '桶边装了盏灯，翻起来显脸小',
          '点击左边的灯',
        ),
        notice: clue(
          drawProp('sign', { show: 'bin', text: '别翻' }),
          { stands: [-130, -308], scale: 0.8 },
          '牌子',
          '牌子写着别翻，还专门画了是哪个',
          '点击桶边的牌子',
        ),
        stick: clue(
          'selfieStick',
          { at: [170, -400], size: 60 },
          '自拍杆',
          '偷拍的用自拍杆，杆上就一个人的指纹',
          '点击地上的自拍杆',
        ),
        card: clue(
          'icon:identification-card',
          { at: [255, -404], size: 90 },
          '记者证',
          '记者证是手写的，照片修过',
          '点击地上的记者证',
        ),
        bottle: clue(
          'wineBottle',
          { stands: [325, -425], size: 60 },
          '香槟',
          '扔出来的香槟，里面灌的是自来水',
          '点击右边的香槟',
        ),
        song: clue(
          'icon:optical-disk',
          { at: [-25, -390], size: 84, hidden: true },
          '新歌',
          '垃圾都熨过，最上面摆着她的新歌',
          '下滑垃圾桶，|点击掉出来的唱片',
        ),
      },
      above: {
        lajitongDrag: area([170, 220], { at: [40, -290] }),
        renying: figure(stranger, { at: [230, -400], scale: 0.95, hidden: true }),
      },
    },
    3: {
      title: '搜查她的化妆间',
      opens: ['记者跑进了露露家\n还是用钥匙开的门', 3],
      picture: {
        room: picture(backdrop('room')),
        nvhai1: figure(star, { at: [-240, -430], scale: 0.92, starts: 'pose' }),
        nvhai2: figure(snooper, { at: [-240, -430], scale: 0.92, starts: 'shy', hidden: true }),
        table3: picture('table', { stands: TABLE, scale: 1.15 }),
        drawers3: picture('drawers', { stands: [DRAWERS[0], DRAWERS[1] + 18], scale: 0.85 }),
        chouti: picture(drawProp('drawer', { inside: ['photo'] }), { at: [DRAWERS[0], -285], size: 170, hidden: true }),
        window3: picture(drawProp('window', { night: 1 }), { at: CURTAIN, size: 190 }),
      },
      clues: {
        notes3: clue(withNote, { at: [-80, 110], size: 110 }, '镜子', '镜子上贴着：钥匙攥在金手里', '点击墙上的镜子'),
        wage: clue(
          'icon:receipt',
          { at: [-40, -404], size: 84 },
          '工资条',
          '她给记者发工资，又退回来了',
          '点击地上的工资条',
        ),
        alarm: clue(
          'icon:alarm-clock',
          { at: [DRAWERS[0], -180], size: 84 },
          '闹钟',
          '闹钟定在半夜十二点，备注：上班',
          '点击柜子上的闹钟',
        ),
        gloves: clue(
          drawProp('gloves', { color: 'yellow' }),
          { at: [50, -404], size: 104 },
          '橡胶手套',
          '橡胶手套一股名牌香水味',
          '点击地上的手套',
        ),
        other: clue(
          'icon:high-heeled-shoe',
          { at: [145, -404], size: 90 },
          '另一只鞋',
          '高跟鞋在这，跟桶边那只是一对',
          '点击地上的高跟鞋',
        ),
        film: clue(
          'icon:film-frames',
          { at: [DRAWERS[0], -275], size: 90, hidden: true },
          '底片',
          '抽屉里全是底片，张张是自拍',
          '点开右边的金手，|拖动钥匙到锁，|点击底片，|看完再点一下',
          {
            shot1: picture(portrait(better), { at: [-220, 80], size: 210 }),
            shot2: picture(portrait(better, '#bfe6ff'), { at: [0, 80], size: 210 }),
            shot3: picture(portrait(slipped), { at: [220, 80], size: 210 }),
            face1: words('左脸', { letters: 44, color: '#ffffff' }, { at: [-220, -70] }),
            face2: words('左脸', { letters: 44, color: '#ffffff' }, { at: [0, -70] }),
            beard: words('胡子歪了', { letters: 44, color: '#ffffff' }, { at: [220, -70] }),
          },
        ),
        powder: clue('compact', { at: [10, -225], size: 70 }, '粉饼', '粉饼贴了标签：偷拍专用，显白', '点击桌上的粉饼'),
        coat: clue(
          'icon:coat',
          { at: [CURTAIN[0], CURTAIN[1] - 10], size: 120, tint: '#d2a26c', hidden: true },
          '风衣',
          '帘子后面挂着记者那身风衣，是女款',
          '上滑窗帘，|点击风衣',
        ),
      },
      above: {
        zuoshou: group(
          {
            left0: picture('icon:victory-hand', { size: 92 }),
            left1: picture('icon:hand-with-index-finger-and-thumb-crossed', { size: 92, hidden: true }),
            left2: picture('icon:waving-hand', { size: 92, hidden: true }),
          },
          { at: [-75, -190] },
        ),
        youshou: group(
          {
            right0: picture('icon:raised-fist', { size: 92, tint: GOLD }),
            right1: picture('icon:pinched-fingers', { size: 92, tint: GOLD, hidden: true }),
            right2: picture('icon:raised-hand', { size: 92, tint: GOLD, hidden: true }),
          },
          { at: [95, -190] },
        ),
        zuoshouBtn: area([100, 110], { at: [-75, -190] }),
        youshouBtn: area([100, 110], { at: [95, -190] }),
        yaoshiRect: picture('icon:locked', { at: [DRAWERS[0], -285], size: 76 }),
        yaoshiDrag: picture('icon:key', { at: [95, -190], size: 80, hidden: true }),
        mubu: figure(moving({ cloth: 'curtains' }, { still: 'still', animation: 'shake' }), {
          at: [CURTAIN[0], 5],
          scale: 0.62,
          starts: 'still',
          has: [component('BlockInput')],
        }),
      },
      question: {
        asks: '天天半夜翻垃圾桶的是谁',
        right: '露露自己',
        wrong: '她的粉丝',
        answer: '粉丝？在哪呢，快让他进来坐坐',
        revive: '您被她签了一万张照片，是否复活',
      },
    },
  },
  wrong: { star4: figure(star, { at: [0, -600], scale: 1.1, starts: 'wait', hidden: true }) },
  kill: struckBy('icon:camera-with-flash'),
});
