// Something knocks under the floor at ten every night, exactly when a lady practises her tap dance.

import { drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, photoOf, picture, portrait, words } from '../../../workshop/kit/index.ts';
import { clue, clueHunt, written } from './clueHunt.scene.ts';

/**
 * The level class plays `stamp` by name between the two closing lines, so that key has to be
 * renamed in both places. Her ponytail is repeated in `herSmile`, which is a separate person, and
 * a new hairstyle here would not reach the photo.
 */
const dancer = person('woman', {
  hair: 'ponytail',
  wears: 'playsuit',
  shoes: 'heels',
  mood: 'worried',
  acts: { animation: { motion: 'think', mood: 'worried' }, stamp: { motion: 'stomp', mood: 'angry' } },
});
/**
 * One drawing serves the man under the floor, the group photo with its enlarged face, and the
 * figure below the boards in the broom's window, so a change of clothes or mood shows in all of
 * them. He carries a broom in a slot of his own, which is why the ending can hide the `broom` clue
 * before it shows `neighbour1`.
 */
const neighbour = person('oldMan', {
  wears: 'pyjamas',
  mood: 'sleepy',
  slots: { broom: { icon: 'broom', size: 230, grip: [0.58, 0.58], turn: 35 }, bags: { look: 'eyeBags' } },
  acts: { animation: { motion: 'knock', mood: 'sleepy' } },
});
/**
 * Used only for the `photo` clue, once in the small picture and once as the large face in its
 * window. It shares nothing with `dancer` but the repeated values.
 */
const herSmile = person('woman', { hair: 'ponytail', mood: 'joy' });
/**
 * The closed fridge and the hidden open freezer both stand here at scale 0.9, so one fits over the
 * other when the door is tapped. The door's tap area and the shoes are both placed at [265, -110]
 * by hand, and the earmuffs have numbers of their own too; none of them follows if the fridge
 * moves.
 */
const FRIDGE = [265, -404] as const;
/**
 * Plank, hole and the screwdriver's target share this point. The broom and the neighbour take only
 * its x: with y at -395, the broom at -370 lies 25 above the centre of the board and the neighbour
 * at -690 stands 295 below it. A new y here therefore needs both of those adjusted by hand.
 */
const BOARD = [40, -395] as const;

/**
 * Twelve clues, of which `broom` stays hidden until the floor is open. That leaves exactly the
 * eleven which the level class asks for, so taking one away without lowering its `ENOUGH` would
 * shut the floor for good. The line `early` spells the number out in words and has to change with
 * it. `shoes` lies at the centre of the freezer door's tap area and is shown when that door is
 * hidden. The element names are also the keys that the class uses in its taps, tools and ending.
 */
export default clueHunt({
  id: 25473,
  name: '地板下的声音',
  levelType: '找茬',
  view: { at: [0, -120], width: 720 },
  TimerNum: 300,
  teller: 'woman',
  bubbles: {
    talkNeighbour: { at: [90, -55], who: 'neighbour1', mood: 'sad' },
    talkDancer: { at: [-190, 80], who: 'dancer1' },
  },
  lines: {
    nailed: ['', '地板钉得死死的，光用手抠不动'],
    early: ['', '撬地板房东会哭，凑够十一条线索再撬'],
    win1: ['talkNeighbour', '姑娘，我敲了一个月，求你换双棉鞋'],
    win2: ['talkDancer', '原来是您在敲，吵得我天天加练'],
  },
  vain: { luosidao: 'early', diban_box: { luosidao: 'early' } },
  sounds: {
    creak: { sound: 'door' },
    work_shake: { sound: 'scratch' },
    pry: { sound: 'planks' },
    knock: { sound: 'knock' },
  },
  scenes: {
    1: {
      title: '查查地板下的声音',
      opens: ['每晚十点，地板下就咚咚响\n吓得我只好跳舞壮胆', 3.5],
      picture: {
        gym: picture(backdrop('gym', 'night')),
        dancer1: figure(dancer, { at: [-240, -430], scale: 0.92 }),
        fridge: picture(drawProp('fridge', { plain: 1 }), { stands: FRIDGE, scale: 0.9 }),
        bingxiang_top_door_open: picture('freezer', { stands: FRIDGE, scale: 0.9, hidden: true }),
        hole: picture('icon:hole', { at: BOARD, size: 210, hidden: true }),
        neighbour1: figure(neighbour, { at: [BOARD[0], -690], scale: 0.95, hidden: true }),
      },
      clues: {
        notes: clue(
          'icon:clipboard',
          { at: [-320, 130], size: 96 },
          '记录',
          '我记了一个月，它比我上班还准时',
          '点击左边墙上的记录',
        ),
        rope: clue(
          'skippingRope',
          { at: [-110, -404], size: 110 },
          '跳绳',
          '跳绳一千下，先给自己壮壮胆',
          '点击地上的跳绳',
        ),
        speaker: clue(
          'loudspeaker',
          { stands: [-110, -215], size: 100 },
          '音响',
          '它一响我就放歌，看谁嗓门大',
          '点击墙边的音响',
        ),
        shoes: clue(
          'icon:mans-shoe',
          { at: [265, -110], size: 96, hidden: true },
          '踢踏舞鞋',
          '踢踏舞鞋冰过再穿，跳三小时不烫脚',
          '点击冰箱上面的门，再|点击舞鞋',
        ),
        ball: clue(
          'icon:basketball',
          { at: [160, -290], size: 84 },
          '篮球',
          '我拍三百下，它也敲三百下，还挺有礼貌',
          '点击地上的篮球',
        ),
        calendar: clue(
          'icon:tear-off-calendar',
          { at: [-190, 150], size: 96 },
          '日历',
          '我出差那三天，它一声都没响',
          '点击墙上的日历',
        ),
        earmuffs: clue(
          'icon:headphone',
          { at: [300, 20], size: 90, tint: '#ff9d5c' },
          '耳罩',
          '门口捡的耳罩，上面写着：楼下专用',
          '点击冰箱上的耳罩',
        ),
        medal: clue(
          'icon:sports-medal',
          { at: [-60, 30], size: 90 },
          '奖牌',
          '小区投票选我当最有活力住户，就一票反对',
          '点击墙上的奖牌',
        ),
        dumbbell: clue(
          'dumbbell',
          { at: [-20, -270], size: 110 },
          '哑铃',
          '哑铃练完往地上一扔，吓唬吓唬它',
          '点击地上的哑铃',
        ),
        letter: clue(
          'icon:envelope',
          { at: [60, 60], size: 96 },
          '信',
          '有人给我塞信，字抖得跟没睡觉一样',
          '点击墙上的信，|看完再点一下',
          written('十点了\n十一点了\n十二点了\n求你了'),
        ),
        photo: clue(
          photoOf([herSmile, neighbour]),
          { at: [180, 130], size: 100 },
          '合影',
          '跟楼下大爷在电梯里的合影，他困成这样',
          '点击右边墙上的合影，|看完再点一下',
          {
            herFace: picture(portrait(herSmile), { at: [-150, 60], size: 310 }),
            hisFace: picture(portrait(neighbour), { at: [160, 60], size: 310 }),
            said: words('楼上和楼下', { letters: 48, color: '#ffffff' }, { at: [0, -190] }),
          },
        ),
        broom: clue(
          'icon:broom',
          { at: [BOARD[0], -370], size: 110, hidden: true },
          '扫把',
          '地板下有把扫把，正对着我跳舞的地方',
          '拖动螺丝刀到地板，|点击扫把，|看完再点一下',
          {
            below: figure(neighbour, { at: [0, -400], scale: 1.1 }),
            belowWords: words('咚咚咚', { letters: 70, color: '#ffffff' }, { at: [0, 260] }),
          },
        ),
      },
      above: {
        bingxiang_top_door: area([190, 130], { at: [265, -110] }),
        muban2: picture('plank', { at: BOARD, angle: -15, size: 230 }),
        diban_box: area([250, 130], { at: BOARD }),
        luosidao: picture('icon:screwdriver', { at: [195, -404], size: 96 }),
      },
    },
  },
});
