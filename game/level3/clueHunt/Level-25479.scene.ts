// A ghost follows a woman through three streets and says nothing. She saw somebody stand there, and has joined the queue.

import { drawProp, person } from '../../../art/index.ts';
import { area, backdrop, collage, component, figure, picture, portrait } from '../../../workshop/kit/index.ts';
import { clue, clueHunt, struckBy } from './clueHunt.scene.ts';

/**
 * Declared ahead of the woman because her mirror slot takes his portrait. The same person is the
 * figure newcomer1, so the face in the glass matches whoever is standing there.
 */
const newcomer = person('zombie', { mood: 'happy', acts: { animation: { motion: 'lookAround', mood: 'happy' } } });
/**
 * The jingzi slot starts hidden and is named by the acts shows and turn. The level plays shows
 * when the mirror is dropped and turn at the ending, so she has empty hands until then. The icon
 * lays the newcomer's portrait over the mirror.
 */
const me = person('woman', {
  hair: 'bob',
  wears: 'casual',
  mood: 'scared',
  slots: {
    jingzi: {
      icon: collage(['icon:mirror', 0, 0, 116], [portrait(newcomer), 0, 6, 60]),
      at: 'handLeft',
      size: 120,
      hidden: true,
    },
  },
  acts: {
    animation: { motion: 'shake', mood: 'scared' },
    shows: { motion: 'holdUpLeft', mood: 'happy', shows: ['jingzi'] },
    turn: { motion: 'lookAround', mood: 'worried', shows: ['jingzi'] },
  },
});
/**
 * One look serves nvgui, nvgui2, the face clue and the figure under wrong. The act urgent is
 * played on nvgui once the boy is found, and nvgui2 starts in it, so the swap between them keeps
 * the mood.
 */
const ghost = person('ghost', {
  hair: 'fringe',
  mood: 'bored',
  acts: { animation: { motion: 'still', mood: 'bored' }, urgent: { motion: 'stomp', mood: 'worried' } },
});
/**
 * Keeps the fringe of the ghost, and its figure shares her spot and scale, so that replacing
 * nvgui2 by shihua reads as the same girl turned grey.
 */
const stone = person('ghost', {
  hair: 'fringe',
  hairColor: 'grey',
  color: 'grey',
  skin: 'pale',
  mood: 'shocked',
  acts: { animation: { motion: 'still', mood: 'shocked' } },
});
/**
 * Appears twice: xiaohai2 sits small in the cabin, and xiaohai1 stands outside and starts in the
 * act out. The level hides the one as it shows the other.
 */
const boy = person('boy', {
  mood: 'happy',
  slots: { game: { icon: 'video-game', at: 'handLeft', size: 84 } },
  acts: { animation: { motion: 'still', mood: 'happy' }, out: { motion: 'wave', mood: 'joy' } },
});
/**
 * The x of the two cabins. They lie 132 apart and a door is 128 wide, which leaves a gap of 4
 * between the doors.
 */
const [FIRST, SECOND] = [176, 308] as const;
/**
 * Closed and open doors take the same place and size from here, so a door opens without a jump.
 * Standing at -175 with a height of 440 puts the middle at -175 + 220 = 45, the y written out in
 * yaoshiTarget; change both together.
 */
const cabin = (x: number) => ({ stands: [x, -175], size: [128, 440] }) as const;
/**
 * Shared by nvgui, nvgui2 and shihua, which replace one another. The face clue, nvguitou and
 * mirrorPlace take only the x from it. The paper and ticket beside her have coordinates of their
 * own and must be moved by hand.
 */
const GHOST = [-185, -430] as const;

/**
 * Of the twelve clues only prints, paper and tap start in view; toilet waits behind mg2 and melon
 * behind lajitong. Those five bring the key and then the notice, the key opens the cabin on gamer,
 * and touching nvguitou brings out the last five. Each hidden clue needs a handler in the level
 * that shows it by the same name. The mirror lies in view from the start, hence the early lines
 * under vain. Its target mirrorPlace is 420 high around -200, so it reaches from -410 to 10 and
 * takes a drop on most of her body.
 */
export default clueHunt({
  id: 25479,
  name: '它就在你身后',
  levelType: '找茬',
  view: { at: [0, -100], width: 740 },
  TimerNum: 300,
  teller: 'woman',
  bubbles: {
    talkGhost: { at: [-100, 90], who: ['nvgui2', 'shihua'], mood: 'sad' },
    talkNewcomer: { at: [-285, 60], who: 'newcomer1', mood: 'happy' },
  },
  lines: {
    early: ['', '镜子先放着，看看她到底想干嘛'],
    locked: ['', '门锁着，里面有人在笑'],
    silent: ['', '我问她跟着我干嘛，她往前挪了半步'],
    asks: ['talkGhost', '美女，你到底上不上'],
    win1: ['talkGhost', '妈耶，我身后怎么也有人'],
    win2: ['talkNewcomer', '你好，这队是排什么的'],
  },
  vain: { cajingzi: 'early', mirrorPlace: { cajingzi: 'early' } },
  sounds: { door: { sound: 'door' }, bin: { sound: 'crash' }, key: { sound: 'zip' }, stone: { sound: 'crunch' } },
  scenes: {
    1: {
      title: '查查她跟着我干嘛',
      opens: ['有个女鬼跟了我三条街\n我停她就停，我走她就走', 3],
      picture: {
        washroom: picture(backdrop('washroom', 'night')),
        mk1: picture(drawProp('door', { open: 1, color: 'purple' }), { ...cabin(FIRST), hidden: true }),
        mk2: picture(drawProp('door', { open: 1, color: 'purple' }), { ...cabin(SECOND), hidden: true }),
        xiaohai2: figure(boy, { at: [FIRST, -180], scale: 0.75, hidden: true }),
        xiaohai1: figure(boy, { at: [215, -430], scale: 0.8, starts: 'out', hidden: true }),
        shihua: figure(stone, { at: GHOST, scale: 0.95, hidden: true }),
        newcomer1: figure(newcomer, { at: [-312, -440], scale: 0.88, hidden: true }),
        nvgui: figure(ghost, { at: GHOST, scale: 0.95 }),
        nvgui2: figure(ghost, { at: GHOST, scale: 0.95, starts: 'urgent', hidden: true }),
        me1: figure(me, { at: [40, -435], scale: 0.86 }),
      },
      clues: {
        prints: clue(
          'icon:footprints',
          { at: [-62, -404], size: 90 },
          '脚印',
          '她跟我隔着一米，一厘米都不多',
          '点击地上的脚印',
        ),
        paper: clue(
          'icon:roll-of-paper',
          { at: [-250, -260], size: 84 },
          '纸',
          '她攥着一卷纸，攥了三条街',
          '点击女鬼手里的纸',
        ),
        tap: clue(
          'faucet',
          { at: [-300, -75], size: 90 },
          '水龙头',
          '水龙头自己开了，她路过洗了个手',
          '点击左边的水龙头',
        ),
        toilet: clue(
          'toilet',
          { stands: [SECOND + 5, -185], size: 100, hidden: true },
          '空坑位',
          '这间空着她也不进，非站我身后',
          '点击最右边的门，再|点击马桶',
        ),
        melon: clue(
          'icon:watermelon',
          { at: [255, -404], size: 96, hidden: true },
          '西瓜',
          '一整个西瓜，她啃得就剩这块',
          '点击右下角的垃圾桶，再|点击西瓜',
        ),
        notice: clue(
          'icon:placard',
          { at: [FIRST, 305], size: 90, hidden: true },
          '牌子',
          '牌子写着：维修中，修好了，懒得摘',
          '点击门上面的牌子',
        ),
        gamer: clue(
          portrait(boy),
          { at: [FIRST, 60], size: 120, unseen: true, of: 'xiaohai2', hidden: true },
          '小孩',
          '小孩在里面打游戏，说还有最后一关',
          '拖动钥匙到牌子下面的门，|点击小孩',
        ),
        ticket: clue(
          'icon:ticket',
          { at: [-112, -230], size: 90, hidden: true },
          '取号单',
          '取号单写着：您前面还有一位，是我',
          '点击女鬼的脸，再|点击取号单',
        ),
        phone: clue(
          drawProp('phone', { on: 1, chat: [1, -1, 1] }),
          { at: [-240, -404], size: 70, hidden: true },
          '手机',
          '她给姐妹发消息：今天队伍走得真快',
          '点击地上的手机',
        ),
        stool: clue(
          'stool',
          { stands: [-320, -430], size: 96, hidden: true },
          '小板凳',
          '小板凳是她自带的，排队排出经验了',
          '点击左下角的小板凳',
        ),
        life: clue(
          'icon:scroll',
          { at: [-180, 130], size: 96, hidden: true },
          '生平',
          '她的生平就一句：这队是排什么的',
          '点击镜子上的生平',
        ),
        face: clue(
          portrait(ghost),
          { at: [GHOST[0], -5], size: 130, unseen: true, of: 'nvgui2', hidden: true },
          '女鬼的脸',
          '她的脸本来没这么白，是憋的',
          '点击女鬼的脸',
        ),
      },
      above: {
        mg1: picture(drawProp('door', { color: 'purple' }), cabin(FIRST)),
        mg2: picture(drawProp('door', { color: 'purple' }), cabin(SECOND)),
        lajitong: picture('bin', { stands: [310, -430], size: 96 }),
        lajitongdaoxia: picture('bin', { at: [315, -395], size: 84, angle: -90, hidden: true }),
        yaoshiTarget: area([140, 440], { at: [FIRST, 45] }),
        yaoshiDrag: picture('icon:key', { at: [-6, -560], size: 84, hidden: true }),
        nvguitou: area([150, 170], { at: [GHOST[0], -10], hidden: true }),
        mirrorPlace: area([190, 420], { at: [GHOST[0], -200] }),
        cajingzi: picture('icon:mirror', { at: [-326, -165], size: 84 }),
        glint: picture('icon:sparkles', {
          at: [-286, -118],
          size: 60,
          hidden: true,
          has: [component('NodeAnimation', { motion: 'beat' })],
        }),
      },
      question: {
        asks: '她光盯着你，不看自己身后\n你到底上不上',
        right: '上',
        wrong: '不上',
        answer: '上就快点呀，我憋了三条街了',
        other: { answer: '不上你站这干嘛，队伍都让你站乱了' },
        revive: '女鬼插了您的队，是否复活',
        trap: '拖动镜子给女鬼照照',
      },
    },
  },
  wrong: { nvgui5: figure(ghost, { at: [0, -600], scale: 1.1, starts: 'urgent', hidden: true }) },
  kill: struckBy('icon:ghost'),
});
