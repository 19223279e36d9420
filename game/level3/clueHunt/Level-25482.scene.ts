// A car behind keeps flashing its lights. Somebody sits in it who ought to be in this one: he forgot his wife at the rest stop.

import { drawProp, moving, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture, seatIn } from '../../../workshop/kit/index.ts';
import { clue, clueHunt, struckBy, written } from './clueHunt.scene.ts';

/**
 * Appears in scene 1 alone, as driver1. The steering wheel is listed after him there, so it lies
 * over his hands; keep that order when adding things to the car. The desk pose is a seated one and
 * is shared with seated, the wife in the other car.
 */
const driver = person('man', {
  hair: 'short',
  wears: 'casual',
  color: 'blue',
  pose: 'desk',
  mood: 'happy',
  acts: { animation: { motion: 'drive', mood: 'happy' } },
});
/**
 * The same man as driver, so hair, clothes and color have to be changed in both or he looks
 * different from scene 2 on. He is built apart because he stands here and has other acts. The
 * ending plays aha on husband3 by name, between the first two spoken lines and without waiting for
 * it, so the act has to keep that name.
 */
const husband = person('man', {
  hair: 'short',
  wears: 'casual',
  color: 'blue',
  mood: 'worried',
  acts: { animation: { motion: 'lookAround', mood: 'worried' }, aha: { motion: 'think', mood: 'shocked' } },
});
/**
 * Drawn in two places: as wife3, whom the ending shows beside her husband, and as wife5, who comes
 * after a wrong answer in scenes 2 and 3. The ending plays banish on wife3 just before the last
 * line, so that name is shared with the level class.
 */
const wife = person('mother', {
  mood: 'angry',
  acts: { animation: { motion: 'handsOnHips', mood: 'angry' }, banish: { motion: 'point', mood: 'evil' } },
});
/** As she sits in the other car. */
const seated = person('mother', { pose: 'desk', mood: 'angry' });
/**
 * The foot of the open car in scene 2. The carton, the tied box and the drop area for the knife
 * have coordinates of their own, around x -130 to -145, and do not follow when this is moved.
 */
const MINE = [-175, -330] as const;
/**
 * Both halves of the other car and the seated wife take this point, which keeps her between back
 * and front. Her dark outline tou1 is set off from it by 54 and 172, at (239, -18). The close-up
 * in the level class, CLOSER, has fixed numbers and must be adjusted by hand if the car moves.
 */
const THEIRS = [185, -190] as const;
/**
 * Middle of the car in front, from which scene 3 works out the rest. The left tail light is at (0
 * - 157, -300 + 136), which is (-157, -164), and both the glow and the clue lamp use that sum, so
 * the tap stays on the light. The sign lands at (190, -30).
 */
const AHEAD = [0, -300] as const;
/**
 * One drawing for the car in the rear window, the clue laid over it, the chaser and the car that
 * strikes. Scene 2 needs it in two parts and scene 3 from behind, so those are drawn separately
 * and repeat the color; change teal in all of them.
 */
const THEIR_CAR = drawProp('carFront', { color: 'teal' });
/**
 * The revive text of all three questions, while the answer to a wrong choice is written for each
 * question.
 */
const BOOT = '您被留在了服务区，是否复活';

/**
 * The level class imports the type of this object, so the names in it are shared with the code
 * that shows, hides and moves them. Empty groups such as flashOff are the dark half of a blink:
 * flicker gets them as the counterpart of the glows. The knife exists twice at (40, -404):
 * daoziDrag is the one to drag, laidDown the one shown after the cut. The list starts hidden and
 * #cut brings it out, so it cannot be found before the box is open. Clues marked unseen share the
 * place of something already drawn, as lights does with follower at (20, 215).
 */
export default clueHunt({
  id: 25482,
  name: '灯闪了一下',
  levelType: '找茬',
  view: { at: [0, -150], width: 740 },
  TimerNum: 300,
  teller: 'man',
  bubbles: {
    talkWife: { at: [200, 75], who: 'wife3', tail: 'right', mood: 'angry' },
    talkHusband: { at: [-200, 75], who: 'husband3' },
  },
  lines: {
    shy: ['', '后车看着挺凶，我先看看后备箱'],
    win1: ['talkWife', '我就上了个厕所，你开出去八十公里'],
    win2: ['talkHusband', '我说今天车里怎么这么安静'],
    win3: ['talkWife', '行，今晚你睡后备箱'],
  },
  vain: { qian: ['', '箱子捆得真紧，手撕不开'], melon: { daoziDrag: ['', '瓜留着，她还没喊切呢'] } },
  sounds: { cut: { sound: 'chop' }, honk: { sound: 'car' } },
  scenes: {
    1: {
      title: '查查后车闪什么灯',
      opens: ['带老婆自驾游，晚上回家\n后面那辆车冲我闪了一路灯', 3.5],
      picture: {
        car: picture(backdrop('carInside', 'night')),
        follower: picture(THEIR_CAR, { at: [20, 215], size: 130 }),
        flash: group({
          left: picture('glow', { at: [-26, 208], size: 90 }),
          right: picture('glow', { at: [66, 208], size: 90 }),
        }),
        flashOff: group({}),
        driver1: figure(driver, { at: [-160, -590], scale: 1.1 }),
        wheel1: picture('steeringWheel', { at: [-165, -375], size: 170 }),
        mine1: picture('icon:cup-with-straw', { at: [88, -322], size: 90 }),
      },
      clues: {
        lights: clue(
          THEIR_CAR,
          { at: [20, 215], size: 140, unseen: true },
          '后车',
          '跟了我八十公里，闪得还挺有节奏',
          '点击后窗外面的车',
        ),
        bag: clue(
          'icon:handbag',
          { at: [170, -198], size: 120 },
          '老婆的包',
          '老婆的包还在座位上，包很安静',
          '点击右边座位上的包',
        ),
        phone: clue(
          drawProp('phone', { call: 'woman' }),
          { at: [270, -282], angle: -14, size: 84 },
          '老婆的手机',
          '老婆手机响了一路，她也不接',
          '点击右边座位上的手机',
        ),
        drinks: clue(
          'icon:cup-with-straw',
          { at: [20, -330], size: 90, of: 'mine1' },
          '可乐',
          '两杯可乐，一杯一口没动',
          '点击中间的可乐',
        ),
        radio: clue(
          'icon:radio',
          { at: [170, -395], size: 110 },
          '收音机',
          '听了三小时相声，没人让我换台',
          '点击右下角的收音机',
        ),
      },
      question: {
        asks: '后车还在闪，怎么办',
        right: '停车看看',
        wrong: '踩油门甩掉它',
        answer: '你甩得掉车，甩不掉车里那位',
        revive: BOOT,
      },
    },
    2: {
      title: '查查后备箱少了什么',
      opens: ['我停在路边，后车也停了\n我先看看是不是东西没带齐', 3],
      picture: {
        road: picture(backdrop('street', 'night')),
        theirsBack: picture(drawProp('carFront', { part: 'back', color: 'teal' }), { stands: THEIRS }),
        tou1: picture('icon:bust-in-silhouette', { at: [THEIRS[0] + 54, THEIRS[1] + 172], size: 80, tint: '#3a3560' }),
        tou2: figure(seated, { ...seatIn('carFront', THEIRS, seated), hidden: true }),
        theirs: picture(drawProp('carFront', { part: 'front', color: 'teal' }), { stands: THEIRS }),
        mine: picture(drawProp('carRear', { open: 1 }), { stands: MINE }),
        qian2: picture(drawProp('carton', { open: 1 }), { stands: [-130, -360], size: 110, hidden: true }),
        laidDown: picture('icon:kitchen-knife', { at: [40, -404], size: 90, hidden: true }),
        husband2: figure(husband, { at: [290, -445], scale: 0.62 }),
      },
      clues: {
        receipt: clue(
          'icon:receipt',
          { at: [-310, -395], size: 84 },
          '服务区小票',
          '小票写着：肉包两个，厕所往右走',
          '点击左下角的小票',
        ),
        melon: clue(
          'icon:melon',
          { at: [-40, -390], size: 96 },
          '哈密瓜',
          '她爱吃的瓜，一路没喊我停车切',
          '点击地上的哈密瓜',
        ),
        suitcase: clue(
          'suitcase',
          { stands: [-210, -432], size: 84 },
          '行李箱',
          '行李一件没少，就是感觉少了点什么',
          '点击地上的行李箱',
        ),
        sticker: clue(
          'sign',
          { stands: [6, -235], size: 84 },
          '路牌',
          '路牌写着：出发前请清点家人',
          '点击两辆车中间的路牌',
        ),
        camera: clue(
          'icon:camera',
          { at: [120, -404], size: 90 },
          '相机',
          '上一张是她进厕所，下一张是高速',
          '点击地上的相机',
        ),
        list: clue(
          'icon:clipboard',
          { at: [-130, -272], size: 84, hidden: true },
          '出发清单',
          '清单是她写的，最后一项我没打钩',
          '拖动刀到捆着的箱子，|点击清单，|看完再点一下',
          written('水：带了\n充电宝：带了\n肉包：带了\n老婆：'),
        ),
      },
      above: {
        daoziTarget: area([50, 70], { at: [-145, -310] }),
        qian: figure(moving({ tied: 'icon:package' }, { animation: 'still', animation2: 'shake' }), {
          at: [-130, -345],
          scale: 1,
          starts: 'animation',
        }),
        daoziDrag: picture('icon:kitchen-knife', { at: [40, -404], size: 90, hidden: true }),
      },
      question: {
        asks: '后车里坐着的是谁',
        right: '我老婆',
        wrong: '劫匪',
        answer: '劫匪哪有她这个眼神',
        comes: 'wife5',
        revive: BOOT,
      },
    },
    3: {
      title: '看懂老婆的尾灯',
      opens: ['老婆没下车\n那辆车超过我，尾灯一闪一闪', 3],
      picture: {
        road3: picture(backdrop('street', 'night')),
        ahead: picture(drawProp('carRear', { color: 'teal' }), { stands: [AHEAD[0], AHEAD[1] - 30], scale: 1.25 }),
        houdeng: picture('glow', { at: [AHEAD[0] - 157, AHEAD[1] + 136], size: 170 }),
        houdengOff: group({}),
        husband3: figure(husband, { at: [-245, -430], scale: 0.85, hidden: true }),
        wife3: figure(wife, { at: [240, -430], scale: 0.9, hidden: true }),
      },
      clues: {
        lamp: clue(
          'glow',
          { at: [AHEAD[0] - 157, AHEAD[1] + 136], size: 110, unseen: true },
          '尾灯',
          '左边闪三下，是她瞪我的节奏',
          '点击前车左边的尾灯',
        ),
        placard: clue(
          drawProp('sign', { text: '包子呢' }),
          { at: [AHEAD[0] + 190, AHEAD[1] + 270], size: 130 },
          '牌子',
          '车窗里伸出块牌子：包子呢',
          '点击车窗外面的牌子',
        ),
      },
      question: {
        asks: '她打左灯是什么意思',
        right: '让我停下',
        wrong: '让我超车',
        answer: '你超一个试试',
        comes: 'wife5',
        revive: BOOT,
      },
    },
  },
  wrong: {
    chaser: picture(THEIR_CAR, { at: [0, -250], size: 460, hidden: true }),
    wife5: figure(wife, { at: [0, -600], scale: 1.1, hidden: true }),
  },
  kill: struckBy(THEIR_CAR),
});
