// In the ward somebody repeats every word. Whoever looks for him eats
// seeds, sleeps on a stick and has never seen a mirror for what it is.

import { line, path, rect } from '../../../art/draw.ts';
import { animal, byItself, drawing, drawProp, moving, person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  collage,
  cover,
  figure,
  photoOf,
  picture,
  portrait,
  words,
} from '../../../workshop/kit/index.ts';
import { clue, clueHunt } from './clueHunt.scene.ts';

/**
 * Stands in the ward as `grandpa1` and comes back at the end as `grandpa3`, so a change here shows
 * in both rooms. The glasses are a slot that starts hidden: the level code shows `xlyanjing` on
 * `grandpa1` and then plays `look`, just before the first question. Slot and act are reached by
 * these exact names, so renaming one here means renaming it there. `grandpa3` is a separate figure
 * and keeps his glasses hidden.
 */
const grandpa = person('oldMan', {
  wears: 'pyjamas',
  color: 'sky',
  mood: 'happy',
  slots: { xlyanjing: { look: 'glasses', hidden: true } },
  acts: { animation: { motion: 'talk', mood: 'happy' }, look: { motion: 'think', mood: 'smug' } },
});
/**
 * One nurse serves four figures. `nurse1` and `hushi1` are the ordinary ones; `hushi2` stands on
 * the very spot of `hushi1` but starts with `call`, so hiding one and showing the other looks like
 * a single nurse changing her pose. `hushidachangtui` is the same person at scale 2.7, nearly
 * three times the 0.92 of the others, which leaves mostly legs in view. She starts at opacity 0
 * and not hidden, because the level code fades her in to 255.
 */
const nurse = person('nurse', {
  acts: { animation: { motion: 'idle', mood: 'happy' }, call: { motion: 'give', mood: 'joy' } },
});
/** The near side of what keeps a dog from scratching himself. */
const collar = drawing(
  () =>
    path('M0 0C40 22 110 22 150 0L122 36C96 48 54 48 28 36Z', '#f3e3c4') +
    path('M28 36C54 48 96 48 122 36L118 44C92 54 58 54 32 44Z', '#d9c295'),
);
/**
 * The newspaper is 110 wide and the clue `paper1` is shown at 110 too, so the offset [8, -18] and
 * the puddle's width of 76 hold on screen as written. If the clue gets another size, the paper and
 * the wet patch scale together. The whole thing starts hidden under `yanjingDrag`, which has the
 * same position [80, -400] and a size of 200, so the glasses cover the spot until they are dragged
 * away.
 */
const wetPaper = collage(['icon:newspaper', 0, 0, 110], [drawProp('puddle', { color: 'sky' }), 8, -18, 76]);
/** Thicker than a bird. */
const hugeFinger = drawing(
  () =>
    rect(0, 0, 300, 108, '#e8b08c', 54) +
    rect(4, 4, 300, 92, '#ffcfa8', 46) +
    rect(14, 16, 74, 60, '#ffe6d6', 30) +
    line('150,14 144,48 150,84', '#e8b08c', 5) +
    line('168,16 162,48 168,82', '#e8b08c', 5),
  () => ({ x: 0, y: 0, width: 296, height: 108 }),
);
/**
 * Anchor of the cupboard in the second room. Both wardrobe pictures stand at its x and 82 above
 * its y, that is at [105, -203], so the open one replaces the closed one without a jump. The radio
 * and the tap area take only the x from here and have their own heights, -148 and -155. A new x
 * therefore moves everything but the bubble `QiPaoHelper22`, which repeats 105 by hand; a new y
 * moves the wardrobe alone.
 */
const CUPBOARD = [105, -285] as const;
/**
 * Foot of the mirror in the third room, and of the curtain in front of it: they share the spot so
 * that hiding `menlianguan` uncovers `menliankai`. The parrot and the swipe area take only the x
 * and set their own heights, -175 and -170, so a change of y has to be carried over to them. The
 * level code zooms in on x -265, y -175, written out as numbers there, and must follow any move of
 * the mirror as well.
 */
const MIRROR = [-265, -300] as const;
/**
 * Asks whether to go on after being covered with a cloth again, which fits the quilt that `kill`
 * throws over the screen. The three questions of the third room share it. The questions of the
 * first two rooms carry `idle` instead, and a wrong answer there costs no life.
 */
const DARK = '您又被布盖上了，是否复活';

/**
 * What starts `hidden` here waits for the level code to show it by name, so a new hidden clue also
 * needs a step there, or its room cannot be finished. In the third room only `sky` is open at
 * first; four clues follow it, then the leg, the finger and the closed diary, and swiping the
 * diary up brings `piciure3`. `leg3` is `unseen` because the leg to tap is already part of the big
 * nurse. The cone lies among the clues while dog and collar are in `above`, so the dog's head sits
 * inside it.
 */
export default clueHunt({
  id: 23978,
  name: '房间里有人说话',
  levelType: '找茬',
  view: { at: [0, -110], width: 720 },
  TimerNum: 300,
  teller: 'boy',
  bubbles: {
    QiPaoHelper1: { at: [215, 100], who: 'nurse1', tail: 'right', mood: 'happy' },
    QiPaoHelper12: { at: [-200, 90], who: 'grandpa1' },
    QiPaoHelper2: { at: [215, 100], who: 'hushi1', tail: 'right', mood: 'happy' },
    QiPaoHelper22: { at: [105, -85], tail: 'right', voice: 'boy', who: 'tape2' },
    QiPaoHelper3: { at: [215, 130], who: 'hushidachangtui', tail: 'right', mood: 'happy' },
    talkGrandpa: { at: [215, 130], who: 'grandpa3', tail: 'right' },
  },
  lines: {
    seeds: ['QiPaoHelper12', '慢点嗑，没人跟你抢'],
    bed: ['QiPaoHelper1', '昨晚站着睡的，睡得可香了'],
    record: ['QiPaoHelper12', '跟我学的，改不了'],
    paper: ['QiPaoHelper12', '报纸天天换，讲究着呢'],
    mirror: ['QiPaoHelper1', '又跟镜子吵架，还没吵赢'],
    bell: ['QiPaoHelper12', '别敲了，护士都来三趟了'],
    receipt: ['QiPaoHelper2', '得多吃点，都轻了'],
    tape: ['QiPaoHelper22', '吃了吗吃了吗，你才傻呢'],
    leg: ['QiPaoHelper3', '小帅哥，换新房间啦'],
    win1: ['', '原来一直学我说话的，是他们', 2.5],
    win2: ['talkGrandpa', '真聪明，走，爷爷接你回家'],
  },
  vain: {
    before_seeds: { yanjingDrag: ['', '早饭还没看呢，眼镜先放着'] },
    yanjingDrag: ['', '眼镜底下好像压着东西'],
    menlianDrag: ['', '帘子得往左拉'],
    menlianguan: ['', '帘子等会儿再拉，先找线索'],
  },
  sounds: { open: { sound: 'door' }, cloth: { sound: 'swipe' }, boo: { sound: 'steps' } },
  scenes: {
    1: {
      title: '找找谁在学我说话',
      opens: ['我是侦探，一睁眼在病房里\n我说一句，就有人学一句', 3.5],
      picture: {
        ward: picture(backdrop('hospital')),
        grandpa1: figure(grandpa, { at: [-240, -430], scale: 0.92 }),
        nurse1: figure(nurse, { at: [265, -430], scale: 0.92 }),
      },
      clues: {
        seeds1: clue(
          'seeds',
          { at: [-80, -404], size: [110, 76] },
          '早饭',
          '早饭是一把葵花籽，没放盐',
          '点击地上的葵花籽',
        ),
        bed1: clue(
          'bambooPipe',
          { at: [110, -85], size: [170, 72] },
          '我的床',
          '我的床是一根棍子，腰倒是不疼',
          '点击病床上的棍子',
        ),
        record1: clue(
          'icon:clipboard',
          { at: [0, 200], size: 96 },
          '病历',
          '病历写着：话太多，少听收音机',
          '点击墙上的病历',
        ),
        paper1: clue(
          wetPaper,
          { at: [80, -400], size: 110, hidden: true },
          '报纸',
          '报纸垫在我脚底下，还没看就湿了',
          '点击葵花籽，|拖开眼镜，|点击报纸',
        ),
        mirror1: clue(
          'icon:mirror',
          { at: [-100, 110], size: 110 },
          '镜子',
          '镜子里那位也学我，还学得最像',
          '点击墙上的镜子',
        ),
        bell1: clue('icon:bell', { at: [0, 55], size: 90 }, '铃铛', '床头有个铃，我一紧张就拿嘴敲', '点击墙上的铃铛'),
      },
      above: { yanjingDrag: picture(byItself({ look: 'glasses' }), { at: [80, -400], size: 200 }) },
      question: {
        asks: '病房里到底是谁在说话',
        right: '他们在学我',
        wrong: '病房闹鬼',
        answer: '哪有诡，就你话最多',
        idle: true,
      },
    },
    2: {
      title: '查查这家医院',
      opens: ['我趁他们不注意，飞快地溜了\n隔壁的病友，更不对劲', 3.5],
      picture: {
        clinic: picture(backdrop('hospitalCorridor')),
        shelf2: picture('wallShelf', { at: [130, 110], size: 230 }),
        guizi1: picture('wardrobe', { stands: [CUPBOARD[0], CUPBOARD[1] + 82], scale: 0.62 }),
        guizi2: picture(drawProp('wardrobe', { open: 1, inside: [] }), {
          stands: [CUPBOARD[0], CUPBOARD[1] + 82],
          scale: 0.62,
          hidden: true,
        }),
        cat2: figure(animal('cat', { mood: 'hungry' }), { at: [-265, -430], scale: 0.95 }),

        hushi1: figure(nurse, { at: [275, -430], scale: 0.92 }),
        hushi2: figure(nurse, { at: [275, -430], scale: 0.92, starts: 'call', hidden: true }),
      },
      clues: {
        weight: clue(
          'icon:receipt',
          { at: [20, -404], size: 90 },
          '体检单',
          '体检单写着九十五克，我最近是瘦了',
          '点击地上的体检单',
        ),
        drool: clue(
          drawProp('puddle', { color: 'sky' }),
          { at: [-185, -410], size: [160, 72] },
          '口水',
          '隔壁病友盯着我，口水流了一地',
          '点击小猫脚边的口水',
        ),
        cone: clue(
          drawProp('lampshade', { color: 'cream' }),
          { at: [-90, -205], size: [290, 170], angle: 180 },
          '灯罩',
          '这位大哥戴着灯罩，说是怕他挠自己',
          '点击小狗脖子上的灯罩',
        ),
        bone: clue('icon:bone', { at: [120, -404], size: 90 }, '点心', '医院的点心是骨头形的，硌嘴', '点击地上的骨头'),
        pills: clue(
          'medicineBottle',
          { stands: [75, 118], size: 60 },
          '药',
          '药是一公斤吃一片，我只能闻一下',
          '点击架子上的药',
        ),
        clippers: clue(
          'nailClippers',
          { at: [180, 150], size: 90 },
          '指甲刀',
          '护士给我剪脚指甲，一共八个',
          '点击架子上的指甲刀',
        ),
        friends: clue(
          photoOf([
            animal('cat', { mood: 'smug' }),
            animal('dog', { mood: 'happy' }),
            animal('rabbit', { mood: 'shy' }),
          ]),
          { at: [-90, 150], size: 96 },
          '病友墙',
          '病友墙上，就我那张写着：最吵',
          '点击墙上的照片，|看完再点一下',
          {
            one: picture(portrait(animal('cat', { mood: 'smug' })), { at: [-180, 170], size: 220 }),
            two: picture(portrait(animal('dog', { mood: 'happy' })), { at: [180, 170], size: 220 }),
            three: picture(portrait(animal('rabbit', { mood: 'shy' })), { at: [-180, -130], size: 220 }),
            mine: picture('icon:speaker-high-volume', { at: [180, -120], size: 180 }),
            loudest: words('最吵', { letters: 48, color: '#ffffff' }, { at: [180, -250] }),
          },
        ),
        tape2: clue(
          'icon:radio',
          { at: [CUPBOARD[0], -148], size: 92, hidden: true },
          '录音机',
          '柜子里在说话，录的是我骂人的声音',
          '点击柜子，再|点击录音机',
        ),
      },
      above: {
        dog2: figure(animal('dog', { mood: 'sad' }), { at: [-90, -400], scale: 0.8 }),
        coneFront: picture(collar, { at: [-90, -272], size: [150, 44], through: true }),
        guiziBtn2: area([180, 260], { at: [CUPBOARD[0], -155] }),
      },
      question: {
        asks: '护士要给我换单人病房，去不去',
        right: '去',
        wrong: '不去',
        answer: '不去也得去，你才九十五克',
        idle: true,
      },
    },
    3: {
      title: '看看单人病房',
      opens: ['单人病房真不错\n就是天黑得特别快', 3],
      picture: {
        room: picture(backdrop('room', 'evening')),
        hushidachangtui: figure(nurse, { at: [190, -470], scale: 2.7, opacity: 0 }),
        menliankai: picture('mirror', { stands: MIRROR, size: [170, 250], hidden: true }),
        me3: picture('icon:parrot', { at: [MIRROR[0], -175], size: 110, hidden: true }),
        grandpa3: figure(grandpa, { at: [-80, -540], hidden: true }),
        bars3: picture('bars', { stands: [0, -425], size: [750, 1100] }),
        anmu3: cover({ opacity: 235, through: true }),
      },
      clues: {
        sky: clue('quilt', { at: [0, 40], size: 260 }, '天', '天是一块布，上面还缝着格子', '点击天上的布'),
        swing3: clue(
          'swing',
          { stands: [60, -300], size: [170, 200], hidden: true },
          '秋千',
          '病房里有秋千，贵有贵的道理',
          '点击秋千',
        ),
        bath3: clue(
          drawProp('bowl', { full: 1 }),
          { at: [-60, -395], size: 110, hidden: true },
          '浴缸',
          '浴缸是碗形的，洗完还能喝',
          '点击地上的碗',
        ),
        feather3: clue(
          'icon:feather',
          { at: [80, -404], size: 90, hidden: true },
          '羽毛',
          '被子又掉毛了，可我没盖被子',
          '点击地上的羽毛',
        ),
        lock3: clue(
          'icon:locked',
          { at: [-60, 130], size: 90, hidden: true },
          '门锁',
          '门从外面锁上了，怕别人偷我',
          '点击栏杆上的锁',
        ),
        leg3: clue(
          'icon:leg',
          { at: [228, -280], size: [200, 340], unseen: true, hidden: true },
          '护士的腿',
          '护士来了，腿有两层楼高',
          '点击护士的腿',
        ),
        finger3: clue(
          hugeFinger,
          { at: [255, 60], size: 260, hidden: true },
          '手指',
          '她伸进来一根手指，比我的腰粗',
          '点击伸进来的手指',
        ),
        piciure3: clue(
          'icon:open-book',
          { at: [200, -370], size: 110, hidden: true },
          '护理日记',
          '日记说我天天自称侦探，本来就是呀',
          '上滑地上的日记，再|点击日记，|看完点一下',
          {
            book: picture(drawProp('icon:open-book', { high: 560 }), { at: [0, 40] }),
            entry: words('今天又说\n自己是侦探', { letters: 40 }, { at: [-135, 90], size: [220, 200] }),
            entry2: words('还问我\n早饭吃没吃', { letters: 40 }, { at: [135, 90], size: [220, 200] }),
          },
        ),
      },
      above: {
        rijibenDrag: picture('icon:blue-book', { at: [200, -400], size: 100, hidden: true }),
        menlianguan: picture(drawProp('curtains', { color: 'purple' }), {
          stands: MIRROR,
          size: [200, 260],
          hidden: true,
        }),
        menlianDrag: area([220, 270], { at: [MIRROR[0], -170], hidden: true }),
      },
      question: [
        {
          asks: '护士说：说句好听的',
          right: '你好',
          wrong: '救命',
          answer: '连救命都学会了，盖布，睡觉',
          revive: DARK,
        },
        {
          asks: '护士又问：谁最漂亮',
          right: '你',
          wrong: '我',
          answer: '还挺自恋，盖布，睡觉',
          revive: DARK,
        },
        {
          asks: '护士笑了：那你是谁，照照镜子',
          right: '侦探',
          wrong: '病人',
          answer: '又说胡话了，盖布，睡觉',
          revive: DARK,
          trap: '左滑左边的帘子',
        },
      ],
    },
  },
  kill: figure(moving({ cloth: 'quilt' }, { animation: 'strike' }), { at: [0, -500], scale: 9, loop: false }),
});
