// A scream was heard, a husband has not been seen since, and a
// policeman comes back again and again. All three are about a haircut.

import { path, rect } from '../../../art/draw.ts';
import { drawing, drawProp, moving, person } from '../../../art/index.ts';
import { area, backdrop, collage, figure, picture, portrait } from '../../../workshop/kit/index.ts';
import { clue, clueHunt, struckBy } from './clueHunt.scene.ts';

/**
 * Stands as host in the view and again in scenes 1, 3, 4, 5 and 6. Scenes 4 and 5 ask for the act
 * calm by name in their starts, so she meets the policeman with her hands on her hips, while her
 * other figures name no act of their own. Renaming calm means changing both of those places.
 */
const me = person('mother', {
  hair: 'ponytail',
  color: 'pink',
  mood: 'worried',
  acts: { animation: { motion: 'think', mood: 'worried' }, calm: { motion: 'handsOnHips', mood: 'shy' } },
});
/**
 * The same father as husband below, but with a towel in a slot at his head. Scene 2 shows him as
 * tou1, and the level swaps him for tou2 once the clues there are done. The two share their place
 * [-225, -430] and scale 0.95, and must go on doing so, or he would jump at the moment the towel
 * comes off. The clue towel2 lies over the head at the same x.
 */
const covered = person('father', {
  slots: { towel: { icon: 'draw:towel', at: 'head', size: 200, dy: 112 } },
  acts: { animation: 'still' },
});
/**
 * Used for tou2, husband3, husband7 and for husband8, who comes forward after the wrong answer in
 * scene 3. The act cheer is played by name in the ending. His hair is the same tuft that policeman
 * and inWig have, and the clue same7 says that the two heads match, so change the hair in all
 * three.
 */
const husband = person('father', {
  hair: 'tuft',
  mood: 'cry',
  acts: { animation: { motion: 'cry', mood: 'cry' }, cheer: { motion: 'clap', mood: 'joy' } },
});
/**
 * Comes in with the act walk, changes to animation once he stands in front, and plays glance on
 * the second visit alone; the level asks for the last two by name. The pink slippers and the cap
 * are what slippers4 and cap4 talk about. Those clues are set over him by hand at x 70, so they
 * fit him where he stops and not where he starts, farther back and smaller.
 */
const policeman = person('policeman', {
  shoes: 'slippers',
  shoeColor: 'pink',
  hair: 'tuft',
  mood: 'shy',
  acts: {
    animation: { motion: 'nod', mood: 'shy' },
    walk: { motion: 'walk', mood: 'neutral' },
    glance: { motion: 'lookAround', mood: 'shy' },
  },
});
/**
 * The second path is a darker hem painted over the first. Both strings end in the same curve, from
 * 60 98 back to 0 92, so a new lower edge has to be written into both. The hem is 14 units high at
 * either side: from 78 to 92 on the left, and from 84 to 98 on the right.
 */
const cardigan = drawing(
  () =>
    path('M0 0C14 20 36 36 64 44L60 98C42 88 20 102 0 92Z', '#3f78e0') +
    path('M0 78C20 88 42 74 62 84L60 98C42 88 20 102 0 92Z', '#2f5fc0'),
);
/** His own hair has fallen into them. */
const hairyPrints = collage(
  ['icon:footprints', 0, 0, 76],
  [
    drawing(() =>
      path(
        'M0 10C16 0 26 16 44 4M4 34C16 24 22 40 38 30M34 54C48 42 56 60 72 46M38 74C50 66 58 80 70 70',
        'none',
        'stroke="#d98a4e" stroke-width="5" stroke-linecap="round"',
      ),
    ),
    0,
    0,
    70,
  ],
);
/** Of the police car, seen through the open door. */
const redLight = drawing(() => rect(-98, -420, 196, 420, '#a8446a'));
/** Shut in a hurry: a tail of his blue cardigan hangs out. */
const hideout = collage(['wardrobe', 0, 0], [cardigan, 32, -118, 98]);
/** Without his cap. */
const inWig = person('policeman', {
  shoes: 'slippers',
  shoeColor: 'pink',
  hair: 'tuft',
  mood: 'shy',
  slots: { hat: { look: 'plaster' } },
  acts: { animation: { motion: 'still', mood: 'shy' }, laugh: { motion: 'laugh', mood: 'joy' } },
});
/**
 * The man on the identity card, before the bad haircut. His hat slot holds combed hair in place of
 * the cap, just as inWig puts a plaster there. Slick hair and a smug mood set him apart from the
 * shy man with the tuft at the door, and the clue text about last year's photo depends on that
 * difference.
 */
const lastYear = person('policeman', { hair: 'slick', mood: 'smug', slots: { hat: { look: 'combedLeft' } } });
/**
 * A portrait laid on the card icon, moved 27 to the left of its middle and about half as wide as
 * the card, 62 against 120. In scene 5 the bare icon passEdge peeps out first, at size 46, and
 * this picture takes its place after the tap on zjClick. The photo is therefore not given away
 * before the player asks for it.
 */
const pass = collage(['icon:identification-card', 0, 0, 120], [portrait(lastYear, '#bfe6ff'), -27, 2, 62]);
/**
 * Gives the doorway its place in the view and in scenes 4 and 5. Open door, closed door and red
 * light all stand at [74, -289], that is 4 to the right and 21 below, so that they cover one
 * another exactly when they are swapped. The policeman and the speed lines take just the x from
 * here. Clues on him, such as cap4, eyes5 and pass, repeat the 70 as a plain number, so moving the
 * door means moving them as well.
 */
const DOOR = [70, -268] as const;
/**
 * The x is shared by the chest, the scissors, the loose drawer front and the swipe area of scene
 * 6, which keeps them in one column. The y serves the chest alone, which stands at -425 + 6 =
 * -419; the others have their own heights. The level zooms to x 255 and slides the drawer to -300
 * with numbers of its own, so check them after a change here.
 */
const DRAWERS = [255, -425] as const;
/**
 * Shared by the plain wardrobe of scene 3 and the hideout of scenes 4 and 5. With one place and
 * one size, it seems to be the same piece of furniture before and after he climbs in. In scenes 4
 * and 5 the hideout is also listed under vain, where a tap brings the line hush and no clue.
 */
const CUPBOARD = { stands: [290, -262], size: [170, 350] } as const;
/**
 * Stands twice in the question of scene 3, as the answer to the wrong choice and as the revive
 * text, so both places tell the same mishap.
 */
const SCREAM = '他一露头，整栋楼又叫了一声';
/**
 * The revive text for the questions of scenes 4 and 5. Both visits can go wrong in the same way,
 * with the neighbours calling the police again, and this wording asks about reviving itself.
 */
const AGAIN = '邻居又报了一次警，是否复活';

/**
 * Scenes 1 and 2 have clues and no question, 3 has a question and no clues, 4, 5 and 7 have both,
 * and 6 has neither and is solved by a swipe. The level builds names such as doorclose4,
 * dooropen5, clickdoor5, jingcha4 and hello5 from the scene number, so scenes 4 and 5 need the
 * same set with matching endings. Pieces marked hidden wait for the level to show them: comb4
 * after the coat is dragged, plaster5 after the strand of hair, pass after a tap on zjClick, and
 * same7 after the wig.
 */
export default clueHunt({
  id: 25471,
  name: '警察又来敲门',
  levelType: '找茬',
  view: {
    at: [0, -50],
    width: 720,
    of: {
      wall: picture(backdrop('room', 'evening')),
      door: picture(drawProp('door', { open: 1, beyond: '#3d4b9e' }), {
        stands: [DOOR[0] + 4, DOOR[1] - 21],
        scale: 1.1,
      }),
      guest: figure(policeman, { at: [DOOR[0], -430], scale: 0.92 }),
      host: figure(me, { at: [-235, -430], scale: 0.92 }),
    },
  },
  TimerNum: 300,
  teller: 'woman',
  bubbles: {
    talkPolice: { at: [130, 85], who: ['jingcha4', 'jingcha5', 'police7'], tail: 'right' },
    talkHusband: { at: [-190, 85], who: 'husband7', mood: 'sad' },
  },
  lines: {
    alive: ['', '老公没事，就是没脸见人了', 2.5],
    hello4: ['talkPolice', '有人报警，说你家在惨叫', 2],
    hello5: ['talkPolice', '又是我，刚才有个事忘问了', 2],
    stared: ['talkPolice', '我身上有东西吗'],
    asked: ['talkPolice', '不好意思说，你自己看嘛'],
    hush: ['', '嘘，老公躲在里面呢'],
    win1: ['talkPolice', '兄弟，天天戴帽子，你热不热'],
    win2: ['talkHusband', '热呀，咱俩拼单买假发吧'],
  },
  vain: {
    cupboard4: 'hush',
    cupboard5: 'hush',
    before_5_eyes5: { jingcha5: 'stared' },
    before_5_pass: { jingcha5: 'stared' },
    before_5_plaster5: { jingcha5: 'stared' },
    police7: 'asked',
  },
  sounds: { knock: { sound: 'knock' }, open: { sound: 'door' }, snip: { sound: 'scratch' } },
  scenes: {
    1: {
      title: '找到所有案件线索',
      opens: ['昨晚十点，全楼听见一声惨叫\n是从我家传出来的', 3.5],
      picture: {
        living1: picture(backdrop('livingRoom', 'night')),
        me1: figure(me, { at: [-230, -430], scale: 0.95 }),
      },
      clues: {
        tuft: clue(
          drawProp('wig', { color: 'brown' }),
          { at: [70, -385], size: 120 },
          '头发',
          '地上好大一撮头发，还是热的',
          '点击地上的头发',
        ),
      },
    },
    2: {
      title: '看看老公怎么了',
      opens: ['老公在浴室里待了一夜\n叫他也不答应', 3],
      picture: {
        bath: picture(backdrop('bathroom', 'night')),
        tou1: figure(covered, { at: [-225, -430], scale: 0.95 }),
        tou2: figure(husband, { at: [-225, -430], scale: 0.95, hidden: true }),
      },
      clues: {
        shaver2: clue(
          'shaver',
          { at: [-60, -400], size: [84, 110] },
          '推子',
          '推子剪到一半没电了，就剩那一撮',
          '点击地上的推子',
        ),
        lesson: clue(
          drawProp('tablet', { on: 1, show: 'scissors' }),
          { at: [80, -395], size: 120 },
          '教程',
          '平板上放着：三分钟学会剪头发',
          '点击地上的平板',
        ),
        paper2: clue(
          'icon:newspaper',
          { at: [-175, 288], size: 140 },
          '报纸',
          '镜子糊上了报纸，他不让照',
          '点击镜子上的报纸',
        ),
        comb2: clue('comb', { at: [170, -15], size: 100 }, '梳子', '梳子闲了一天，没找到能梳的', '点击浴缸上的梳子'),
        parcel: clue(
          'carton',
          { stands: [240, -430], size: 130 },
          '快递',
          '他连夜买了八顶帽子，加急',
          '点击右下角的快递',
        ),
        towel2: clue(
          'towel',
          { at: [-225, 20], size: 110, unseen: true },
          '毛巾',
          '毛巾盖着脸，是他自己盖的',
          '点击老公头上的毛巾',
        ),
      },
    },
    3: {
      title: '快想想办法',
      opens: ['三分钟学会剪头发\n我学了一分半', 3],
      picture: {
        living3: picture(backdrop('livingRoom', 'night')),
        cupboard3: picture('wardrobe', CUPBOARD),
        me3: figure(me, { at: [-230, -430], scale: 0.95 }),
        husband3: figure(husband, { at: [150, -430], scale: 0.95 }),
      },
      question: {
        asks: '警察上楼了，老公这头见不得人',
        right: '躲进柜子',
        wrong: '下楼解释',
        answer: SCREAM,
        comes: 'husband8',
        revive: SCREAM,
      },
    },
    4: {
      title: '应付一下警察',
      opens: ['咚咚咚\n警察来敲门了', 2.5],
      picture: {
        room4: picture(backdrop('room', 'evening')),
        cupboard4: picture(hideout, CUPBOARD),
        dooropen4: picture(drawProp('door', { open: 1, beyond: '#3d4b9e' }), {
          stands: [DOOR[0] + 4, DOOR[1] - 21],
          scale: 1.1,
          hidden: true,
        }),
        hongdneg: picture(redLight, { stands: [DOOR[0] + 4, DOOR[1] - 21], scale: 1.1, hidden: true }),
        doorclose4: picture('door', { stands: [DOOR[0] + 4, DOOR[1] - 21], scale: 1.1 }),
        clickdoor4: picture('speedLines', { at: [DOOR[0], -60], size: 150, hidden: true }),
        me4: figure(me, { at: [-245, -430], scale: 0.92, starts: 'calm' }),
        jingcha4: figure(policeman, { at: [DOOR[0], -290], scale: 0.7, starts: 'walk', hidden: true }),
      },
      clues: {
        notes4: clue(
          'icon:spiral-notepad',
          { at: [-60, -210], size: 90, hidden: true },
          '记录本',
          '他的本子上写着：惨叫，一声，很长',
          '点击警察的记录本',
        ),
        slippers4: clue(
          'slippers',
          { at: [70, -392], size: 90, unseen: true, hidden: true },
          '拖鞋',
          '警察穿着拖鞋来的，出门挺急',
          '点击警察的拖鞋',
        ),
        hair4: clue(
          hairyPrints,
          { at: [-75, -410], size: 76, hidden: true },
          '脚印',
          '他脚印里也有头发，不是我家的',
          '点击地上的脚印',
        ),
        cap4: clue(
          portrait(policeman),
          { at: [70, 30], size: 150, unseen: true, of: 'jingcha4', hidden: true },
          '警帽',
          '那顶警帽擦得锃亮，进门也不摘',
          '点击警察的帽子',
        ),
        comb4: clue(
          'comb',
          { at: [172, -222], size: 100, hidden: true },
          '梳子',
          '外套里藏着一把梳子，新的，没用上',
          '拖开警察胳膊上的外套，|点击梳子',
        ),
      },
      above: { xiuziDrag: picture('icon:coat', { at: [176, -225], size: 150, hidden: true }) },
      question: {
        asks: '警察问，昨晚谁在惨叫',
        right: '恐怖片',
        wrong: '我老公',
        answer: '行，让他再叫一声，我核对一下',
        revive: AGAIN,
      },
    },
    5: {
      title: '再应付一下警察',
      opens: ['刚坐下，咚咚咚\n警察又来敲门了', 3],
      picture: {
        room5: picture(backdrop('room', 'evening')),
        cupboard5: picture(hideout, CUPBOARD),
        dooropen5: picture(drawProp('door', { open: 1, beyond: '#3d4b9e' }), {
          stands: [DOOR[0] + 4, DOOR[1] - 21],
          scale: 1.1,
          hidden: true,
        }),
        doorclose5: picture('door', { stands: [DOOR[0] + 4, DOOR[1] - 21], scale: 1.1 }),
        clickdoor5: picture('speedLines', { at: [DOOR[0], -60], size: 150, hidden: true }),
        me5: figure(me, { at: [-245, -430], scale: 0.92, starts: 'calm' }),
        jingcha5: figure(policeman, { at: [DOOR[0], -290], scale: 0.7, starts: 'walk', hidden: true }),
        passEdge: picture('icon:identification-card', { at: [96, -170], angle: 80, size: 46, hidden: true }),
      },
      clues: {
        apples: clue(
          'icon:red-apple',
          { at: [-75, -410], size: 74, hidden: true },
          '苹果',
          '他还带了苹果，谁查案带苹果呀',
          '点击地上的苹果',
        ),
        pass: clue(
          pass,
          { at: [70, -170], size: 130, hidden: true },
          '证件',
          '证件上的头发真好看，是去年拍的',
          '点击警察的胸口，再|点击证件',
        ),
        eyes5: clue(
          'icon:eyes',
          { at: [70, -50], size: 130, unseen: true, hidden: true },
          '眼神',
          '他老往柜子那边看，眼神特别温柔',
          '点击警察的眼睛',
        ),
        tear5: clue(
          'icon:droplet',
          { at: [200, -410], size: 72, hidden: true },
          '眼泪',
          '我一说剪头发，他就掉了颗眼泪',
          '点击地上的眼泪',
        ),
        plaster5: clue(
          'icon:adhesive-bandage',
          { at: [132, -28], size: 72, hidden: true },
          '创可贴',
          '他耳朵上贴着创可贴，是剪子划的',
          '拖开帽子下面的头发，|点击创可贴',
        ),
      },
      above: {
        toufaDrag: picture(drawProp('ribbon', { color: 'brown' }), { at: [138, -32], size: [72, 120], hidden: true }),
        zjClick: area([150, 130], { at: [70, -170], hidden: true }),
      },
      question: {
        asks: '他小声问：剪刀还在吗',
        right: '扔了',
        wrong: '在抽屉里',
        answer: '还在呀，那我站楼下跟你说',
        revive: AGAIN,
      },
    },
    6: {
      title: '把剪刀找出来',
      opens: ['他一听剪刀，腿都软了\n我得看看那把剪刀', 3],
      picture: {
        living6: picture(backdrop('livingRoom', 'night')),
        me6: figure(me, { at: [-230, -430], scale: 0.95 }),
        drawers6: picture('drawers', { stands: [DRAWERS[0], DRAWERS[1] + 6], scale: 0.95 }),
        jianshiqi6: figure(moving({ scissors: 'icon:scissors' }, { still: 'still', animation2: 'hop' }), {
          at: [DRAWERS[0], -260],
          scale: 1.1,
          starts: 'still',
          hidden: true,
        }),
        chouti6: picture('drawer', { at: [DRAWERS[0], -258], size: 190 }),
      },
      above: { jianshiqixiahuaDrag: area([210, 230], { at: [DRAWERS[0], -310] }) },
    },
    7: {
      title: '问问他到底想干嘛',
      opens: ['剪刀上刻着：买一送一\n送的那把，在警察家', 3.5],
      picture: {
        living7: picture(backdrop('livingRoom')),
        husband7: figure(husband, { at: [-240, -430], scale: 0.95 }),
        police7: figure(inWig, { at: [170, -430], scale: 0.95 }),
      },
      clues: {
        off7: clue(
          'icon:tear-off-calendar',
          { at: [10, 110], size: 90 },
          '排班表',
          '排班表上写着，他今天休息',
          '点击墙上的排班表',
        ),
        shaver7: clue(
          'shaver',
          { at: [20, -395], size: [84, 110] },
          '他的推子',
          '他也带了个推子，也没电了',
          '点击地上的推子',
        ),
        hats7: clue(
          'icon:receipt',
          { at: [-95, -404], size: 90 },
          '订单',
          '订单上十六顶帽子，两家一起买便宜',
          '点击地上的订单',
        ),
        tissue7: clue(
          'icon:roll-of-paper',
          { at: [30, -160], size: 90 },
          '纸巾',
          '两个大男人，哭掉一卷纸',
          '点击沙发上的纸巾',
        ),
        same7: clue(
          portrait(inWig),
          { at: [170, 20], size: 160, unseen: true, of: 'police7', hidden: true },
          '发型',
          '假发底下，跟我老公一模一样',
          '拖开警察的假发，|点击警察的头',
        ),
      },
      above: { toufaDrag2: picture(drawProp('wig', { color: 'brown' }), { at: [170, 30], size: [215, 210] }) },
      question: {
        asks: '警察为什么老来敲门',
        right: '来找个伴',
        wrong: '来抓我',
        answer: '抓你干嘛，我媳妇也学了一分半',
        idle: true,
      },
    },
  },
  wrong: {
    police8: figure(policeman, { at: [0, -600], scale: 1.1, hidden: true }),
    husband8: figure(husband, { at: [0, -600], scale: 1.1, hidden: true }),
  },
  kill: struckBy('icon:scissors'),
});
