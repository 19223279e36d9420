// The teacher makes a home visit, and father's toys all get glasses, to look learned.
// She has come for father: he owes her a holiday essay, of thirty years ago.

import { animal, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { DOOR, door, doorScene } from './doorCheck.scene.ts';

/**
 * For what has to wait out of view: the pieces named after_ with their step, and the teacher, who
 * is not to be seen before the door is opened.
 */
const hidden = true;
/**
 * The name for the tray and for the gets of the steps. Slots name the same icon without the
 * prefix, so this constant does not fit there.
 */
const GLASSES = 'icon:glasses';
/**
 * Glasses for an animal's face, hidden until the step in the slot's name is done; the z of 99
 * keeps them in front of the head. People use the look named glasses instead.
 */
const onNose = { icon: 'glasses', at: 'face', size: 110, z: 99, hidden } as const;

/**
 * Steps 12 and 13 share one area over him and neither waits for the other: 13 takes the tie and 12
 * a pair of glasses, so what is brought decides which is done. At win he bows, and at win3 he
 * scratches his head over his excuse about the dog.
 */
const father = person('father', {
  mood: 'joy',
  slots: { after_12: { look: 'glasses', hidden }, after_13: { icon: 'draw:necktie', at: 'chest', size: 90, hidden } },
  acts: {
    animation: { motion: 'happy', mood: 'joy' },
    at_12: { motion: 'think', mood: 'smug' },
    at_13: { motion: 'handsOnHips', mood: 'smug' },
    at_win: { motion: 'bow', mood: 'scared' },
    at_win3: { motion: 'scratch', mood: 'shy' },
    at_lose: { motion: 'still', mood: 'shy' },
  },
});
/**
 * His own pair belongs to step 14. He is shocked only at win2, when the teacher says what father
 * has owed her for thirty years; at win he has no act, since that line is meant for father.
 */
const boy = person('schoolboy', {
  mood: 'worried',
  slots: { after_14: { look: 'glasses', hidden } },
  acts: {
    animation: { motion: 'handsOnHips', mood: 'angry' },
    at_14: { motion: 'still', mood: 'smug' },
    at_win2: { motion: 'still', mood: 'shocked' },
    at_lose: { motion: 'coverEyes', mood: 'shy' },
  },
});
/**
 * Her glasses are not hidden, because she arrives with them and no step gives them to her. The
 * acts part after her entrance: at_win and at_win2 go with her two lines to father, at_lose with
 * the line for a room that is not ready.
 */
const teacher = person('oldWoman', {
  color: 'navy',
  mood: 'neutral',
  slots: { glasses: { look: 'glasses' }, ben: { icon: 'ledger', at: 'handLeft', size: 90 } },
  acts: {
    at_come: 'walk',
    at_win: { motion: 'handsOnHips', mood: 'angry' },
    at_win2: { motion: 'handsOnHips', mood: 'smug' },
    at_lose: { motion: 'no', mood: 'bored' },
  },
});
/**
 * He wears the glasses of step 9 through the closing lines, and his denial at win4 answers
 * father's excuse in win3, so the two keys must stay next to each other.
 */
const dog = animal('dog', {
  mood: 'happy',
  slots: { after_9: onNose },
  acts: { at_9: { motion: 'still', mood: 'smug' }, at_win4: { motion: 'no', mood: 'smug' } },
});
/**
 * Asleep on the carton in the group before_3. The carton beneath it is only a picture; the one
 * that can be opened has the same foot and size but is behind step 3, so the cat must have its
 * glasses before the box gives up the certificate.
 */
const cat = animal('cat', { mood: 'asleep' });
/**
 * The same kind of cat after step 3, at the other side of the room. Its glasses have the values of
 * onNose but are in view from the start, because the whole figure is hidden as after_3 and must
 * not appear without them.
 */
const reader = animal('cat', { mood: 'smug', slots: { yanjing: { icon: 'glasses', at: 'face', size: 110, z: 99 } } });

/**
 * Seventeen pairs of glasses serve nineteen steps, since 13 takes the tie and 18 the certificate.
 * The last pair goes to the door in step 19. For the closing lines father moves from x -110 to 10,
 * and his bubble talk3 moves by the same 120, so it stays above him; change both together. Things
 * on the shelves stand 14 above the shelf's y, at 125 + 14 = 139. The third entry of some gets
 * shifts the glasses from the middle to the face, by 31 upwards on the bear and by (-13, 28) on
 * the duck.
 */
export default doorScene({
  id: 30024,
  name: '突击家访',
  title: '全家戴上眼镜再开门',
  set: { doubleTapSeconds: 0.25 },
  levelType: '搞笑',
  view: { at: [-20, -110], width: 750 },
  bubbles: {
    talk1: { at: [-265, 0], who: 'mainSk' },
    talk2: { at: [215, 40], who: 'guest', tail: 'right' },
    talk3: { at: [-110, 40], who: 'baba' },
    talk4: { at: [105, -240], who: 'gou', voice: 'monster' },
  },
  lines: {
    start: ['talk1', '爸，老师来家访，别玩了'],
    start2: ['talk3', '都戴上眼镜，不就有文化了'],
    not_18: ['talk1', '相框空着呢，咱家有奖状吗'],
    not_19: ['talk1', '先别开，还有没文化的'],
    win: ['talk2', '李大壮，我找的是你'],
    win2: ['talk2', '你的暑假作文，欠了三十年'],
    win3: ['talk3', '老师，被狗吃了'],
    win4: ['talk4', '我研究过了，那年还没我'],
    nearly: ['talk2', '差点给满分，咋还有没文化的'],
    lose: ['talk2', '一屋子玩具，书呢'],
  },
  vain: {
    before_18: { area_18: { brought: ['talk1', '相框空着呢，没脸可戴'] } },
    zhixiang: { brought: ['talk1', '纸箱不用戴，里面有啥呀'] },
  },
  tray: { what: GLASSES, count: 17, size: 74 },
  goes: { win: { baba: [10, -410], talk3: [10, 40] } },
  room: {
    room: picture(backdrop('room'), { tint: '#e6f0ff' }),
    men: door(),
    xiangkuang: picture('pictureFrame', { at: [120, 300], size: 88, angle: 90 }),
    jia: picture('wallShelf', { at: [-245, 125], size: 230 }),
    jia2: picture('wallShelf', { at: [45, 125], size: 330 }),
  },
  openers: {
    zhixiang: {
      by: 'double',
      was: 'carton',
      now: drawProp('carton', { open: 1 }),
      stands: [-10, -455],
      size: 110,
      behind: 3,
      front: true,
      says: ['talk3', '我的奖状，找了三十年'],
    },
  },
  things: {
    lingdai: { what: 'necktie', at: [-335, 50], size: 100 },
    jiangzhuang: { what: 'certificate', at: [-10, -375], size: 90, behind: 'zhixiang' },
  },
  scene: {
    mainSk: figure(boy, { at: [-265, -400], scale: 0.74 }),
    baba: figure(father, { at: [-110, -410], scale: 0.84 }),
    guest: figure(teacher, { at: [215, -405], scale: 0.84, hidden }),
    gou: figure(dog, { at: [105, -445], scale: 0.46 }),
    before_3: group({
      xiang: picture('carton', { stands: [-10, -455], size: 110 }),
      mao: figure(cat, { at: [-10, -380], scale: 0.34 }),
    }),
    after_3: figure(reader, { at: [315, -445], scale: 0.38, hidden }),
    after_18: group(
      {
        zhuang: picture('certificate', { at: [120, 300], size: 68, angle: -5 }),
        hua: picture('icon:rosette', { at: [166, 266], size: 44 }),
      },
      { hidden },
    ),
  },
  steps: [
    {
      id: 1,
      tips: '拖动眼镜到玩具熊',
      says: ['talk3', '熊博士，专门研究冬眠'],
      on: [-335, -455],
      size: 110,
      was: 'icon:teddy-bear',
      gets: [GLASSES, 54, [0, 31]],
    },
    {
      id: 2,
      tips: '拖动眼镜到游戏机',
      says: ['talk3', '这叫学习机，学了三十关'],
      on: [-80, 139],
      size: 84,
      was: 'icon:video-game',
      gets: [GLASSES, 50],
    },
    {
      id: 3,
      tips: '拖动眼镜给纸箱上的猫',
      says: ['talk1', '猫都坐直了，就你没有'],
      area: [120, 130, { at: [-10, -340] }],
    },
    {
      id: 4,
      tips: '拖动眼镜到滑板',
      says: ['talk3', '滑板是教具，讲摩擦力的'],
      on: [-210, -455],
      size: 90,
      was: 'icon:skateboard',
      gets: [GLASSES, 56],
    },
    {
      id: 5,
      tips: '拖动眼镜到积木',
      says: ['talk3', '这是建筑设计，塌过两回'],
      on: [-320, 139],
      size: 66,
      was: 'blocks',
      gets: [GLASSES, 50],
    },
    {
      id: 6,
      tips: '拖动眼镜到电视',
      says: ['talk3', '动画片是外语听力，汪汪'],
      at: [-275, 300],
      size: 100,
      was: drawProp('television', { on: 1 }),
      gets: [GLASSES, 66],
    },
    {
      id: 7,
      tips: '拖动眼镜到机器人',
      says: ['talk1', '机器人像助教，就是没电'],
      on: [-245, 139],
      size: 72,
      was: 'icon:robot',
      gets: [GLASSES, 50, [0, 11]],
    },
    {
      id: 8,
      tips: '拖动眼镜到花盆',
      says: ['talk1', '花戴上眼镜，也像在思考'],
      on: [0, 139],
      size: 90,
      was: 'icon:potted-plant',
      gets: [GLASSES, 50],
    },
    {
      id: 9,
      tips: '拖动眼镜给狗',
      says: ['talk4', '叫我教授，骨头学的'],
      area: [120, 150, { at: [105, -380] }],
    },
    {
      id: 10,
      tips: '拖动眼镜到薯片',
      says: ['talk3', '薯片补脑，一天三包'],
      on: [165, 139],
      size: 84,
      was: 'snackBag',
      gets: [GLASSES, 50],
    },
    {
      id: 11,
      tips: '拖动眼镜到海报',
      says: ['talk1', '明星戴上，就成科学家了'],
      at: [-130, 300],
      size: 110,
      was: 'poster',
      gets: [GLASSES, 56],
    },
    {
      id: 12,
      tips: '拖动眼镜给爸爸',
      says: ['talk3', '啥也看不清，但有文化了'],
      area: [130, 360, { at: [-110, -150] }],
    },
    {
      id: 13,
      tips: '拖动领带给爸爸',
      says: ['talk3', '有点勒，我咋比儿子还紧张'],
      area: [130, 360, { at: [-110, -150] }],
      takes: 'lingdai',
    },
    {
      id: 14,
      tips: '拖动眼镜给男孩',
      says: ['talk1', '我视力五点二，为了你'],
      area: [120, 240, { at: [-265, -210] }],
    },
    {
      id: 15,
      tips: '拖动眼镜到足球',
      says: ['talk3', '这是地球仪，就是没画完'],
      on: [85, 139],
      size: 80,
      was: 'icon:soccer-ball',
      gets: [GLASSES, 50],
    },
    {
      id: 16,
      tips: '拖动眼镜到小鸭子',
      says: ['talk3', '鸭子是浮力专家，陪我洗澡'],
      on: [-170, 139],
      size: 64,
      was: 'icon:duck',
      gets: [GLASSES, 34, [-13, 28]],
    },
    {
      id: 17,
      tips: '拖动眼镜到钟',
      says: ['talk1', '钟戴上，走得都准了'],
      at: [0, 310],
      size: 90,
      was: 'wallClock',
      gets: [GLASSES, 56],
    },
    {
      id: 18,
      tips: '双击打开纸箱，|拖动奖状到相框',
      says: ['talk3', '幼儿园吃饭第一名'],
      at: [120, 300],
      takes: 'jiangzhuang',
      after: 'zhixiang',
    },
    { id: 19, tips: '最后拖动眼镜到门', area: DOOR },
  ],
});
