// Two sisters from an orphanage, and the elder one would like to choose
// again. She gets her wish, chooses the other parents, and is wrong again.

import { line, rect } from '../../../art/draw.ts';
import { COVERED, drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, onShelf, picture, story, window, words } from '../../../workshop/kit/index.ts';

/**
 * Shorthand for nodes and slots that start unseen. `scene2` and `scene3` carry it because
 * #chooseAgain cuts to them one after the other, and the shelf has it on its `place`: it is shown
 * in the second cut and hidden again once steps 2 to 7 are done.
 */
const hidden = true;

/**
 * Spread into each figure of the elder sister, from the orphan in `scene2` to the woman who is
 * fetched at the end, so that she is recognised at any age. `as const` keeps 'bob' a literal type
 * instead of a plain string, and `grown` builds its parameter type from it.
 */
const elder = { hair: 'bob', hairColor: 'black', color: 'red' } as const;
/**
 * The spread comes first in each figure, so a later key wins: the two grown women in `right`
 * replace the twin tails with a ponytail and keep brown hair and sky blue. `grown` doesn't replace
 * the hair, so at the cake she still wears twin tails.
 */
const younger = { hair: 'twinTails', hairColor: 'brown', color: 'sky' } as const;
/**
 * The girl and the schoolgirl hold it as it is. The woman in overalls spreads it and sets `size`
 * to 330, so turn and grip stay the same and only the length grows with her. The kneeling one has
 * no mop.
 */
const mop = { icon: 'draw:mop', at: 'handRight', size: 240, turn: 180, grip: [0.12, 0.88] } as const;
/**
 * Held by the first two figures in `right`. The third has a graduate's hat and banknotes instead,
 * so the book is gone when #graduate swaps `right2` for `right4` after step 7.
 */
const book = { icon: 'open-book', at: 'handRight', size: 110 } as const;

/** The elder one, ten years at a time, and she mops on. */
const left = [
  person('girl', {
    ...elder,
    wears: 'raggedDress',
    slots: { mop },
    acts: { animation: { motion: 'wipe', mood: 'happy' } },
  }),
  person('schoolgirl', { ...elder, slots: { mop }, acts: { animation: { motion: 'wipe', mood: 'bored' } } }),
  person('woman', {
    ...elder,
    wears: 'overalls',
    slots: { mop: { ...mop, size: 330 } },
    acts: { animation: { motion: 'wipe', mood: 'sad' } },
  }),
  person('woman', { ...elder, wears: 'overalls', pose: 'kneel', acts: { animation: { motion: 'cry', mood: 'cry' } } }),
] as const;
/** The younger one reads. */
const right = [
  person('girl', {
    ...younger,
    wears: 'princess',
    slots: { book },
    acts: { animation: { motion: 'nod', mood: 'neutral' } },
  }),
  person('schoolgirl', { ...younger, slots: { book }, acts: { animation: { motion: 'nod', mood: 'happy' } } }),
  person('woman', {
    ...younger,
    hair: 'ponytail',
    wears: 'modern',
    slots: { mao: { look: 'graduateHat' }, gongzi: { icon: 'draw:banknotes', at: 'handRight', size: 90, hidden } },
    acts: { animation: { motion: 'happy', mood: 'joy' }, at_pay: { motion: 'happy', mood: 'joy', shows: ['gongzi'] } },
  }),
  person('woman', {
    ...younger,
    hair: 'ponytail',
    wears: 'suit',
    acts: { animation: { motion: 'idle', mood: 'happy' }, at_12: { motion: 'hug', mood: 'love' }, at_12_3: 'wave' },
  }),
] as const;
/**
 * The elder sister once she has been carried over to the right, shown as `after_12`. She keeps the
 * overalls of the kneeling figure inside `moveJie`, whose place she takes. Her hug answers the one
 * of `right5` in `at_12`, and with the line `12_3` she is shocked while the other one waves.
 */
const saved = person('woman', {
  ...elder,
  wears: 'overalls',
  acts: { animation: { motion: 'hug', mood: 'joy' }, at_12_3: { motion: 'idle', mood: 'shocked' } },
});
/**
 * Both sisters at the cake, alike except for their look and the mood that the caller picks: `jie`
 * is angry, `mei` is happy. `at_wish` bears the name of the line `wish`, which #chooseAgain speaks
 * before the scene is cut.
 */
const grown = (who: typeof elder | typeof younger, mood: 'angry' | 'happy') =>
  person('woman', { ...who, wears: 'sundress', acts: { animation: { motion: 'idle', mood }, at_wish: 'pray' } });
/**
 * The waiting state of the three children. Each spreads it into its acts and adds `you`, the act
 * that #money plays when the right sum reaches the child.
 */
const still = { animation: { motion: 'idle', mood: 'hungry' } } as const;
/**
 * The knife `dao` stays hidden until `at_wish`. The rule of `move1` speaks the line `wish` after
 * the table knife has been carried to him, so the same kind of knife is then seen in his hand.
 * Shown from the start, there would be two of them.
 */
const waiter = person('clerk', {
  mood: 'happy',
  slots: { dao: { icon: 'kitchen-knife', at: 'handLeft', size: 110, hidden } },
  acts: { animation: 'idle', at_wish: { motion: 'idle', shows: ['dao'] } },
});
/** Round the leg that he has hurt. */
const bandage = drawing(
  () => rect(0, 0, 40, 62, '#fbf7ef', 9) + line('2,18 38,12', '#d5cdbd', 4) + line('2,40 38,34', '#d5cdbd', 4),
  () => ({ x: 0, y: 0, width: 40, height: 62 }),
);
/**
 * This is `hai1`, whose sum is the 2800 of `move9`. The act `you` shows the steel leg and in the
 * same go hides crutch and bandage. Anything else added to mark the injury has to be named in
 * `hides` too, or he would jump about with it.
 */
const rides = person('boy', {
  color: 'green',
  slots: {
    guai: { icon: 'crutch', at: 'handLeft', size: 190, turn: -40 },
    shang: { icon: bandage, at: 'feet', size: 62, dx: -24, dy: -26 },
    tui: { look: 'steelLeg', hidden },
  },
  acts: { ...still, you: { motion: 'jump', mood: 'joy', shows: ['tui'], hides: ['guai', 'shang'] } },
});
/**
 * This is `hai2`, for the 1500 of `move10`. `diao` and `shou` are two looks for the arm, so `you`
 * exchanges them: without the `hides`, the hurt arm would remain beside the steel one.
 */
const writes = person('girl', {
  color: 'pink',
  slots: { diao: { look: 'hurtArm' }, shou: { look: 'steelArm', hidden } },
  acts: { ...still, you: { motion: 'wave', mood: 'joy', shows: ['shou'], hides: ['diao'] } },
});
/**
 * This is `hai3`, for the 99 of `move11`. Nothing is exchanged here: the sunglasses stay on, and
 * `you` only adds the cane, so it needs no `hides`.
 */
const leads = person('girl', {
  color: 'yellow',
  hair: 'buns',
  slots: { jing: { look: 'sunglasses' }, zhang: { icon: 'white-cane', at: 'handLeft', size: 190, turn: -38, hidden } },
  acts: { ...still, you: { motion: 'nod', mood: 'joy', shows: ['zhang'] } },
});

/** Money for one of the children: it is just enough. */
const sum = (amount: string, x: number) =>
  picture(
    'banknotes',
    { at: [x, -565], size: 110, hidden },
    { amount: words(amount, { letters: 34, color: '#ffffff', rim: '#2f7a4a' }, { at: [0, -58] }) },
  );

/**
 * One side of the split picture, with -1 for left and 1 for right. At 372 wide and centred on 189,
 * the right one reaches from 3 to 375 and the left one from -375 to -3, which leaves a gap of 6
 * between them. The drop areas `left` and `right` use the same centres with a width of 350, so
 * they end 11 short of each edge. `what` is spread after `view`, so a `view` in it would replace
 * the backdrop.
 */
const half = (side: -1 | 1, view: Parameters<typeof picture>[0], what: object) =>
  window([372, COVERED.height], { view: picture(view, { at: [0, 0] }), ...what }, { at: [side * 189, 0] });

/**
 * Steps 2 to 4 share one tip, as do 5 to 7, because any of a side's three hourglasses brings that
 * sister forward; the sides may be mixed. The `at` of each sum is where it ends up: #share reads
 * it, puts the money into her hand and lets it glide back there. In `scene2` the view is 740 wide,
 * so it ends at -370 and 370, and the level sends the leaving families 850 to the side: the mother
 * at -180 comes to -1030. Starting places further in would need that distance checked again.
 */
export default story({
  id: 25571,
  name: '重生抢爸妈',
  title: '帮姐姐重活一次',
  closes: '12_3',
  levelType: '暖心',
  view: { at: [0, -65], width: 740 },
  sounds: { e1: { sound: 'sparkle' }, e2: { sound: 'clock' }, e3: { sound: 'coins' } },
  bubbles: {
    talkJie: { at: [-230, 30], who: 'jie', mood: 'angry' },
    talkMei: { at: [230, 30], who: 'mei', tail: 'right', voice: 'girl' },
    talkZuo: { at: [-245, 55], who: ['left1', 'left2', 'left4', 'gui'], voice: 'woman' },
    talkYou: {
      at: [245, 55],
      who: ['right1', 'right2', 'right4', 'right5'],
      tail: 'right',
      mood: 'happy',
    },
    talkJie2: { at: [-60, -160], who: 'cj2_jiejie', mood: 'happy' },
    talkMei2: { at: [130, -160], who: 'cj2_meimei', tail: 'right' },
    talkZuo2: { at: [80, 90], who: 'after_12', mood: 'happy' },
  },
  lines: {
    start: ['talkJie', '姐姐：同一家孤儿院，凭啥她命更好'],
    start2: ['talkMei', '妹妹：先切蛋糕吧，人家等半天了'],
    wish: ['talkJie', '姐姐：我许个愿，重来一次我先选'],
    '101': ['talkJie2', '姐姐：真的重来了，这对爸妈归我'],
    '102': ['talkZuo', '姐姐：上辈子她擦地，擦来个少爷'],
    '103': ['talkMei2', '妹妹：那我跟有钱爸妈走吧'],
    no_7: ['talkYou', '妹妹：等我长大挣了钱再说'],
    no_8: ['talkYou', '妹妹：先把孩子们接来，再去接她'],
    no_11: ['talkYou', '妹妹：等娃安顿好了，我就去接她'],
    kongdeng: ['talkZuo', '姐姐：等少爷的工夫，地擦出个坑'],
    cajian: ['talkZuo', '姐姐：他来了，踩了一脚，又走了'],
    baigan: ['talkZuo', '姐姐：擦到现在，少爷改卖拖把了'],
    hanchuang: ['talkYou', '妹妹：爸妈不在家，窗边正好看书'],
    shuati: ['talkYou', '妹妹：题刷得比姐姐的地还亮'],
    tuotang: ['talkYou', '妹妹：老师拖堂，我巴不得他别停'],
    leg: ['talkYou', '妹妹：腿比手长，这点不够'],
    hand: ['talkYou', '妹妹：手没腿长，用不了这么多'],
    cane: ['talkYou', '妹妹：她只缺根棍子，别买金的'],
    screw: ['talkYou', '妹妹：这点钱，只够买颗螺丝'],
    pay: ['talkYou', '妹妹：毕业了，头一笔工资先留着'],
    call: ['talkYou', '妹妹：人都接齐了吧，咋还有人哭'],
    '12_2': ['talkZuo2', '姐姐：爸妈都选过了，原来该选你'],
    '12_3': ['talkYou', '妹妹：来得正好，地还没擦'],
  },
  vain: {
    xiezi: ['talkMei', '妹妹：切蛋糕得用刀'],
    move1: ['talkMei', '妹妹：刀给他，让他来切'],
    left: {
      move5: ['talkZuo', '姐姐：窗户不归我，我只管地'],
      move6: ['talkZuo', '姐姐：题在哪，脏不脏，我来刷'],
      move7: ['talkZuo', '姐姐：拖堂呀，厅堂我刚拖过'],
    },
    before_pay: {
      right: {
        move2: ['talkYou', '妹妹：我又没约人，等谁呀'],
        move3: ['talkYou', '妹妹：我天天在屋里，跟谁擦肩'],
        move4: ['talkYou', '妹妹：白干的活，隔壁才有'],
        else: ['talkYou', '妹妹：时间宝贵，可别给错人'],
      },
    },
    right: { brought: ['talkYou', '妹妹：我够了，留给别人吧'] },
    after_11: { else: 'call' },
    after_8: { else: ['talkYou', '妹妹：一人一份，看看还差谁'] },
    after_pay: { else: ['talkYou', '妹妹：那张单子，拿来我看看'] },
    before_1: { else: 'start2' },
    else: ['talkZuo', '姐姐：别管我，地还没擦完'],
  },
  steps: [
    { id: 1, tips: '拖动桌上的小刀给服务员' },
    { id: 2, gone: true, tips: '拖动时间给左边姐姐' },
    { id: 3, gone: true, tips: '拖动时间给左边姐姐' },
    { id: 4, gone: true, tips: '拖动时间给左边姐姐' },
    { id: 5, gone: true, tips: '拖动时间给右边妹妹' },
    { id: 6, gone: true, tips: '拖动时间给右边妹妹' },
    { id: 7, gone: true, tips: '拖动时间给右边妹妹' },
    { id: 8, tips: '拖动孤儿院资助单给右边的妹妹', says: ['talkYou', '妹妹：孤儿院的弟弟妹妹，学费我出'] },
    { id: 9, tips: '拖动钱给断腿的小男孩', says: ['talkYou', '妹妹：新腿两千八，踢球不抽筋'] },
    { id: 10, tips: '拖动钱给断手的小女孩', says: ['talkYou', '妹妹：新手一千五，作业归它写'] },
    { id: 11, tips: '拖动钱给眼瞎的小女孩', says: ['talkYou', '妹妹：盲杖九十九，停电了跟她走'] },
    { id: 12, tips: '拖动左边跪地哭泣的女人到右边', says: ['talkYou', '妹妹：别哭了，跟我回家'] },
  ],
  game: {
    scene: group({
      scene1: group({
        restaurant: picture(backdrop('restaurant')),
        fuwuyuan: figure(waiter, { at: [30, -330], scale: 0.85 }),
        jie: figure(grown(elder, 'angry'), { at: [-235, -560], scale: 0.95 }),
        mei: figure(grown(younger, 'happy'), { at: [240, -560], scale: 0.95 }),
        table: picture(drawProp('table', { cloth: '#ffe2ea' }), { stands: [0, -640], size: 330 }),
        cake: picture('icon:birthday-cake', { at: [40, -420], size: 150 }),
        xiezi: picture('icon:chopsticks', { at: [140, -450], size: 70 }),
        move1: picture('icon:kitchen-knife', { at: [-100, -440], size: 96 }),
      }),
      scene2: group(
        {
          street: picture(backdrop('village')),
          cj2_qiongfumu: group({
            ba: figure(person('farmer', { mood: 'happy' }), { at: [-290, -330], scale: 0.7 }),
            ma: figure(person('oldWoman', { mood: 'happy' }), { at: [-180, -330], scale: 0.7 }),
          }),
          cj2_fufumu: group({
            ba2: figure(person('boss', { mood: 'smug' }), { at: [180, -330], scale: 0.7 }),
            ma2: figure(person('woman', { wears: 'evening', mood: 'smug' }), { at: [295, -330], scale: 0.7 }),
          }),
          cj2_jiejie: figure(person('girl', { ...elder, mood: 'happy', acts: { animation: 'walk' } }), {
            at: [-60, -520],
          }),
          cj2_meimei: figure(person('girl', { ...younger, mood: 'neutral', acts: { animation: 'walk' } }), {
            at: [100, -520],
          }),
        },
        { hidden },
      ),
      scene3: group(
        {
          zuobian: half(-1, backdrop('kitchen'), {}),
          youbian: half(1, backdrop('livingRoom'), {}),
          left: area([350, 620], { at: [-189, -150] }),
          right: area([350, 620], { at: [189, -150] }),
          left1: figure(left[0], { at: [-195, -430] }),
          left2: figure(left[1], { at: [-195, -430], scale: 0.95, hidden }),
          left4: figure(left[2], { at: [-195, -430], scale: 0.92, hidden }),
          right1: figure(right[0], { at: [195, -430] }),
          right2: figure(right[1], { at: [195, -430], scale: 0.95, hidden }),
          right4: figure(right[2], { at: [195, -430], scale: 0.92, hidden }),
          right5: figure(right[3], { at: [265, -345], scale: 0.92, hidden }),
          after_12: figure(saved, { at: [85, -340], scale: 0.9, hidden }),
          hai1: figure(rides, { at: [70, -450], scale: 0.6, size: [190, 440], hidden }),
          hai2: figure(writes, { at: [190, -450], scale: 0.6, size: [190, 440], hidden }),
          hai3: figure(leads, { at: [310, -450], scale: 0.6, size: [190, 440], hidden }),
          moveJie: area(
            [260, 300],
            { at: [-195, -290], hidden },
            { gui: figure(left[3], { at: [0, -145], scale: 0.92 }) },
          ),
        },
        { hidden },
      ),
      list: {
        ...onShelf({
          move5: ['icon:hourglass-not-done', '寒窗时间'],
          move2: ['icon:hourglass-not-done', '空等时间'],
          move6: ['icon:hourglass-not-done', '刷题时间'],
          move3: ['icon:hourglass-not-done', '擦肩时间'],
          move7: ['icon:hourglass-not-done', '拖堂时间'],
          move4: ['icon:hourglass-not-done', '白干时间'],
        }),
        place: { hidden },
      },
      money: group({
        move8: picture(
          'icon:contract',
          { at: [0, -565], size: 130, hidden },
          { label: words('孤儿院资助单', { letters: 28, color: '#ffffff', rim: '#7a4a2a' }, { at: [0, -68] }) },
        ),
        move9: sum('2800', -180),
        move10: sum('1500', 0),
        move11: sum('99', 180),
      }),
    }),
  },
});
