// The doctor says that there isn't much time left. The patient goes home and gives everything away. The doctor leaves at five.

import { drawProp, moving, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, photoOf, picture } from '../../../workshop/kit/index.ts';
import { clue, clueHunt, struckBy } from './clueHunt.scene.ts';

/**
 * The same man stands in all three rooms, and only his opening act differs: he starts weeping at
 * home and is merely worried at the doctor's. The act shock is kept for the ending, where the
 * level plays it on patient3, and for the figure under wrong.
 */
const patient = person('man', {
  wears: 'cardigan',
  mood: 'worried',
  acts: {
    animation: { motion: 'still', mood: 'worried' },
    weep: { motion: 'cry', mood: 'cry' },
    shock: { motion: 'shake', mood: 'shocked' },
  },
});
/**
 * The picture for the photo clue. It is built from a man of its own and not from the patient
 * above, so a change to the patient's clothes or looks does not reach the photo and has to be made
 * here as well.
 */
const atHisBest = photoOf([person('man', { mood: 'smug', slots: { shades: { look: 'sunglasses' } } })]);
/**
 * Stands in the first room as doctor1 and in the last as renlong3, shaking her head in both. The
 * level plays animation5, the happy wave, on renlong3 once the hourglass has been turned, so the
 * act must keep that name.
 */
const doctor = person('woman', {
  hair: 'bun',
  wears: 'doctor',
  shoes: 'loafers',
  slots: { glasses: { look: 'glasses' } },
  mood: 'bored',
  acts: { animation: { motion: 'no', mood: 'bored' }, animation5: { motion: 'wave', mood: 'happy' } },
});
/**
 * Appears only at home, as renlong. He jumps for joy in animation2 when the game console is given
 * away, and points in animation3 when the phone is answered. The level plays both by name, so
 * renaming an act means changing it there too.
 */
const son = person('boy', {
  mood: 'sad',
  acts: {
    animation: { motion: 'still', mood: 'sad' },
    animation2: { motion: 'jump', mood: 'joy' },
    animation3: { motion: 'point', mood: 'shocked' },
  },
});
/**
 * Told after the wrong button in the first room and used again as the revive text, so both say the
 * same: appointments are booked into next year. It has to make sense in either place when it is
 * reworded.
 */
const BOOKED = '号挂到明年了，你看你等得起吗';
/**
 * Serves as both answer and revive text in the second room. It says that whoever is offered the
 * house will run from a mortgage of twenty-eight more years, which suits son and wife alike, as it
 * must when both buttons fail.
 */
const DEBT = '房贷还有二十八年，你给谁谁跑';

/**
 * Rooms 1 and 2 have clues and a question; room 3 has neither and hangs on one drag. The phone's
 * area jianshiClick is 150 wide around x 60, so it reaches from -15 to 135 and lies across the
 * console clue, which begins at 65. It starts hidden and is shown only when the question comes. In
 * room 3 the run-out hourglass xx gives way to shalou at the same x. The drop area covers x -90 to
 * 130 and y -275 to -105, so it takes in all of xx, which ends at 70 and at -145.
 */
export default clueHunt({
  id: 25480,
  name: '时间不多了',
  levelType: '找茬',
  view: { at: [0, -110], width: 740 },
  TimerNum: 300,
  teller: 'man',
  bubbles: {
    talkDoctor: { at: [190, 95], who: 'renlong3', tail: 'right', mood: 'happy' },
    talkPatient: { at: [-200, 90], who: 'patient3', mood: 'sad' },
  },
  lines: {
    howLong: ['', '我问还剩多久，她看看钟说：十分钟'],
    win1: ['talkDoctor', '我说时间不多了，是我五点下班'],
    win2: ['talkPatient', '那我的病呢'],
    win3: ['talkDoctor', '感冒呀，多喝热水'],
    win4: ['talkPatient', '完了，我刚写信骂了老板八百字'],
  },
  vain: {
    renlong3: { shalouDrag: ['', '她两手一摊，让我放桌上'] },
    clinic3: { brought: 'noUse', else: ['', '她还剩半句话，时间不够了'] },
  },
  sounds: { thunder: { sound: 'boom' }, phone: { sound: 'phone' }, sand: { sound: 'sparkle' } },
  scenes: {
    1: {
      title: '查查我还剩多少时间',
      opens: ['医生看了看我，又看了看钟\n说：你时间不多了', 3],
      picture: {
        clinic: picture(backdrop('hospital')),
        patient1: figure(patient, { at: [-230, -430], scale: 0.92 }),
        doctor1: figure(doctor, { at: [225, -430], scale: 0.95 }),
      },
      clues: {
        xray: clue(
          'icon:x-ray',
          { at: [-40, 110], size: 110 },
          '片子',
          '片子上的我笑得挺开心，医生直摇头',
          '点击墙上的片子',
        ),
        clock: clue(
          drawProp('wallClock', { time: [4, 50] }),
          { at: [90, 100], size: 110 },
          '挂钟',
          '四点五十，医生已经看了八回钟',
          '点击墙上的挂钟',
        ),
        bag: clue(
          'icon:briefcase',
          { at: [110, -395], size: 100 },
          '医生的包',
          '医生的包收拾好了，像要陪我去哪',
          '点击医生脚边的包',
        ),
        ticket: clue(
          'icon:ticket',
          { at: [-110, -404], size: 90 },
          '号码',
          '我是最后一个号，听着就不吉利',
          '点击地上的号码',
        ),
        tissue: clue(
          'icon:tissue',
          { at: [128, -205], size: 84, tint: '#ffb9cb' },
          '纸巾',
          '医生递来纸巾，说：您抓紧',
          '点击医生手里的纸巾',
        ),
        report: clue(
          'icon:clipboard',
          { at: [320, 170], size: 90 },
          '体检单',
          '体检单全是正常，她还是叹气',
          '点击右边墙上的体检单',
        ),
      },
      question: {
        asks: '时间不多了，先干什么',
        right: '回家安排后事',
        wrong: '再挂一个号',
        answer: BOOKED,
        revive: BOOKED,
      },
    },
    2: {
      title: '把家里都安排好',
      opens: ['我一路哭着回了家\n想把东西都安排给最亲的人', 3],
      picture: {
        home: picture(backdrop('livingRoom', 'evening')),
        patient2: figure(patient, { at: [-240, -430], scale: 0.92, starts: 'weep' }),
        renlong: figure(son, { at: [225, -430], scale: 0.95 }),
      },
      clues: {
        will: clue(
          'icon:scroll',
          { at: [-90, -404], size: 90 },
          '遗嘱',
          '遗嘱三页，两页半在教怎么喂鱼',
          '点击地上的遗嘱',
        ),
        fish: clue(
          drawProp('fishTank', { inside: [] }),
          { stands: [-60, -205], size: 130 },
          '鱼缸',
          '鱼送给楼下了，鱼还挺高兴',
          '点击沙发边的鱼缸',
        ),
        savings: clue(
          'wallet',
          { at: [20, -404], size: 90 },
          '私房钱',
          '藏私房钱的地方我全招了，老婆记了一本',
          '点击地上的钱包',
        ),
        console: clue(
          'icon:video-game',
          { at: [115, -300], size: 100 },
          '游戏机',
          '游戏机给儿子了，他总共难过了三秒',
          '点击儿子旁边的游戏机',
        ),
        photo: clue(
          atHisBest,
          { at: [-20, 40], size: 96 },
          '照片',
          '照片挑了张最帅的，二十年前的',
          '点击沙发上面的照片',
        ),
        flowers: clue(
          'icon:bouquet',
          { at: [-310, -190], size: 100 },
          '花',
          '同事送来了花，顺便问我工位给谁',
          '点击左边的花',
        ),
        note: clue(
          'icon:memo',
          { at: [320, 50], size: 90 },
          '欠条',
          '欠我钱的人哭得最响，哭着哭着就走了',
          '点击右边墙上的欠条',
        ),
        herb: clue(
          'icon:herb',
          { at: [-168, -400], size: 74 },
          '香菜',
          '一辈子没敢吃香菜，尝了，还是难吃',
          '点击地上的香菜',
        ),
        letter: clue(
          'icon:envelope',
          { at: [60, 110], size: 96 },
          '辞职信',
          '辞职信发了，里面骂了老板八百字',
          '点击墙上的辞职信',
        ),
        record: clue(
          'icon:notebook',
          { at: [320, -404], size: 84 },
          '病历本',
          '病历本上就四个字：多喝热水',
          '点击右下角的病历本',
        ),
      },
      above: {
        jianshi: figure(moving({ phone: 'icon:mobile-phone' }, { animation: 'shake', animation2: 'hop' }), {
          at: [60, -310],
          scale: 1.2,
          hidden: true,
        }),
        jianshiClick: area([150, 170], { at: [60, -250], hidden: true }),
      },
      question: {
        asks: '最后一件事，房子给谁',
        right: '给儿子',
        wrong: '给老婆',
        answer: DEBT,
        revive: DEBT,
        trap: '点击响个不停的手机',
      },
    },
    3: {
      title: '让医生把话说完',
      opens: ['诊所打来电话\n说医生还有半句话没说完', 3],
      picture: {
        clinic3: picture(backdrop('hospital', 'evening')),
        patient3: figure(patient, { at: [-235, -430], scale: 0.92 }),
        renlong3: figure(doctor, { at: [225, -430], scale: 0.95 }),
        desk3: picture('table', { stands: [10, -425], scale: 0.95 }),
        xx: picture('icon:hourglass-done', { at: [20, -195], size: 100, opacity: 90 }),
        shalou: figure(moving({ sand: 'icon:hourglass-not-done' }, { animation: 'still', animation2: 'spin' }), {
          at: [20, -245],
          scale: 1,
          starts: 'animation',
          hidden: true,
        }),
      },
      above: {
        shalouTarget: area([220, 170], { at: [20, -190] }),
        shalouDrag: picture('icon:hourglass-not-done', {
          at: [0, -545],
          size: 110,
          has: [component('NodeAnimation', { motion: 'beat', size: 8 })],
        }),
      },
    },
  },
  wrong: { struck: figure(patient, { at: [0, -600], scale: 1.1, starts: 'shock', hidden: true }) },
  kill: struckBy('lightning'),
});
