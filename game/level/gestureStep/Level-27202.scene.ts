// A contest: whoever falls asleep wins. Three who can't are put to sleep
// one by one, and in the end somebody else has slept all the time.

import { rect, repeat } from '../../../art/draw.ts';
import { COVERED, drawing, drawProp, drawUi, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture, seatIn, words } from '../../../workshop/kit/index.ts';
import { chapter } from '../eventScene/chapters.scene.ts';
import { carried, eventScene, touched } from '../eventScene/eventScene.scene.ts';

const hidden = true;
/**
 * The bed's halves stand 27 below this, at y -327, while the sleepers are seated from the point
 * itself, here and in the view. The quilt after_10 and the drop area areaRole take only x from it;
 * their heights, -225 and -150, are fixed and must be changed by hand.
 */
const BED = [60, -300] as const;
/**
 * Bed and sleepers share this scale, or the figures would no longer fit the seat. The judge and
 * his desk use 0.9.
 */
const SIZE = 1.25;
/**
 * The desk front stands at y -647 and the sign at -595, both reckoned from this point so that they
 * move with the judge.
 */
const JUDGE = [-245, -655] as const;
/**
 * Three screens use this one place: longClick302 is seen first, huantai comes with step 11, and
 * after_21 belongs to step 21. Equal place and size make the swap look like a change of channel on
 * one set. The ledge below has numbers of its own and does not follow.
 */
const TELEVISION = { stands: [120, 165], size: 190 } as const;
/**
 * The lit click101 lies over the unlit guandeng at the same spot, so taking it away is enough to
 * show the light switched off.
 */
const SWITCH = { at: [300, 90], size: 90 } as const;

/**
 * Five repeats of an 80-wide pattern fill the 400: for i = 4 the broad fold starts at 330, and the
 * narrow one runs from 370 to 382. Hung at -198 and 198, two drapes overlap by 4, which leaves no
 * slit in the middle.
 */
const drape = drawing(
  () =>
    rect(0, 0, 400, COVERED.height, '#c93a56') +
    repeat(
      5,
      i => rect(i * 80 + 10, 0, 26, COVERED.height, '#a92a46') + rect(i * 80 + 50, 0, 12, COVERED.height, '#dd5b72'),
    ),
  () => ({ x: 0, y: 0, width: 400, height: COVERED.height }),
);
/**
 * The second edge bar starts at 388 because 388 + 12 = 400, so it ends flush with the box.
 */
const panel = drawing(
  () =>
    rect(0, 0, 400, COVERED.height, '#9aa3b8') +
    rect(0, 0, 12, COVERED.height, '#6f7890') +
    rect(388, 0, 12, COVERED.height, '#6f7890'),
  () => ({ x: 0, y: 0, width: 400, height: COVERED.height }),
);
/** A card to read and to tap away. */
const dialog = (text: string) =>
  group(
    {
      card: picture(drawUi('card', 420, 230)),
      text: words(text, { letters: 36 }, { size: [380, 200] }),
      click: area([0, 0]),
    },
    { at: [60, 60], size: [420, 230], hidden },
  );
const full = drawProp('cup', { full: 1 });
/**
 * The recolouring matches text in the finished drawing. If the cup were drawn in another shade,
 * nothing would be replaced and no error would say so. The box is taken from the full cup, so the
 * measure stays the same.
 */
const milk = drawing(() => full.svg().replaceAll('#a8613a', '#ffffff'), full.box);
/**
 * move103 and move1033 share place and size, so step 2 seems to write the sum on the board already
 * lying there. after_3 is a smaller copy at the bed.
 */
const board = drawProp('blackboard', { plain: 1 });
/**
 * Only 22 high, which is little to grab, so move102 gets a reach of 110 by 80.
 */
const chalk = drawing(
  () => rect(0, 0, 84, 22, '#ffffff', 8) + rect(0, 0, 26, 22, '#dfe6ee', 8),
  () => ({ x: 0, y: 0, width: 84, height: 22 }),
);

/**
 * The numbers in the acts are step ids: he waves at step 1 and sleeps at 3, the last of his
 * chapter.
 */
const pupil = person('boy', {
  pose: 'desk',
  mood: 'joy',
  acts: { at_1: { motion: 'wave', mood: 'happy' }, at_3: { motion: 'sleep', mood: 'asleep' } },
});
const clerk = person('clerk', {
  pose: 'desk',
  mood: 'worried',
  acts: {
    at_5: { motion: 'still', mood: 'worried' },
    at_7: { motion: 'sleep', mood: 'asleep' },
  },
});
/**
 * The sunglasses belong to the time before step 12, the swipe that also puts her to sleep. at_lose
 * fits the losing line, which blames her laughter.
 */
const granny = person('oldWoman', {
  pose: 'desk',
  mood: 'happy',
  slots: { before_12: { look: 'sunglasses' } },
  acts: {
    at_11: { motion: 'nod', mood: 'happy' },
    at_12: { motion: 'sleep', mood: 'asleep' },
    at_lose: { motion: 'happy', mood: 'joy' },
  },
});
/**
 * He falls asleep at step 1 already, before the first contestant does at step 3; the lines win2
 * and win3 rest on this. Giving him an act at a later step would spoil the ending.
 */
const judge = person('boss', {
  pose: 'desk',
  mood: 'smug',
  acts: {
    at_1: { motion: 'sleep', mood: 'asleep' },
    at_lose: { motion: 'still', mood: 'angry' },
  },
});
/**
 * Stands in the lift as host2 and on the stage as zhuchi. nodeTalk names both as speakers, so one
 * bubble serves before and after the lift is gone.
 */
const host = person('woman', {
  wears: 'evening',
  color: 'purple',
  hair: 'bun',
  mood: 'happy',
  slots: { mai: { icon: 'microphone', at: 'handRight', size: 80 } },
  acts: { at_win3: { motion: 'clap', mood: 'joy' } },
});

/**
 * Steps 1 and 2 may come in either order and 3 waits for both; chapter 2 runs strictly 5, 6, 7; in
 * chapter 3 step 12 waits for 10 and 11. Step 21 opens only after 11, since her programme must be
 * on before it can be changed away. The ids must agree with those in the level class and with
 * names such as after_3. The cups move201, move2011 and move203 share one place and size, so a
 * single cup seems to stay put while it is emptied and strung.
 */
export default eventScene({
  id: 27202,
  name: '帘子一拉换个人',
  title: '让三位选手都睡着',
  sounds: { bgm: { music: 'party' } },
  loses: { at: 'end', tells: 'last' },
  levelType: '搞笑',
  view: {
    at: [0, -130],
    width: 740,
    of: {
      stage: picture(backdrop('stage')),
      bedBack: picture(drawProp('bed', { part: 'back' }), { stands: [BED[0], BED[1] - 27], scale: SIZE }),
      granny: figure(granny, seatIn('bed', BED, granny, SIZE)),
      bedFront: picture(drawProp('bed', { part: 'front' }), { stands: [BED[0], BED[1] - 27], scale: SIZE }),
      host: figure(host, { at: [-255, -400], scale: 0.9 }),
    },
  },
  bubbles: {
    nodeTalk: { at: [-230, 130], who: ['host2', 'zhuchi'] },
    nodeTalk2: { at: [-5, 40], who: 'ren1' },
    nan_talk: { at: [-5, 40], who: 'ren2' },
    nai_talk: { at: [-5, 40], who: 'ren3' },
    ping_talk: { at: [-230, -395], who: 'pingwei' },
  },
  lines: {
    start: ['nodeTalk', '入睡大赛开始，睡着就有奖金'],
    start2: ['nodeTalk2', '有奖金，我激动得睡不着'],
    scene2: ['nan_talk', '一闭眼，全是明天的会'],
    scene3: ['nai_talk', '我不困，你们年轻人先睡'],
    no_1: ['nodeTalk2', '灯这么亮，我还能玩'],
    no_2: ['nodeTalk2', '空黑板有啥好怕的'],
    no_5: ['nan_talk', '杯子里还有牛奶呢'],
    no_6: ['nan_talk', '空杯子，里面没人说话'],
    no_10: ['nai_talk', '腿凉，看不进去'],
    no_11: ['nai_talk', '墨镜别动，规则有啥好看的'],
    lose: ['ping_talk', '三号笑得太大声，全吵醒了'],
    win: ['nodeTalk', '三位都睡着了，评委请打分'],
    win2: ['ping_talk', '呼噜，呼噜'],
    win3: ['nodeTalk', '冠军是评委，他第一个睡的'],
  },
  vain: {
    pingwei: ['ping_talk', '我不参赛，我精神着呢'],
    zhuchi: ['nodeTalk', '我是主持人，我可不能睡'],
    ren1: { move103: 'no_2', else: ['nodeTalk2', '我不困，越躺越精神'] },
    after_3: { kaideng: ['nodeTalk', '刚才关灯，评委啥也没看见'] },
    ren2: {
      move202: ['nan_talk', '小时候毛线连个杯子，就是电话'],
      else: ['nan_talk', '别推我，我在背明天的稿子'],
    },
    before_12: { LSlide303: ['nai_talk', '墨镜压得鼻子酸，往左推推'] },
    huantai: ['nai_talk', '别动电视，我正看着呢'],
    ren3: ['nai_talk', '我精神着呢，不信看我眼睛'],
    before_6: { move2011: 'no_6' },
    move201: { move202: 'no_5' },
    move202: { move201: 'no_5' },
    longClick202: ['nan_talk', '毛线缠在篮底了，按久一点'],
  },
  steps: [
    ...chapter(1, [
      { id: 1, tips: '点击关灯', says: ['nodeTalk2', '黑了，正好讲鬼故事'] },
      { id: 2, tips: '拖动粉笔到黑板', says: ['nodeTalk2', '等等，那是数学题吗'] },
      { id: 3, after: [1, 2], tips: '拖动数学题给选手', says: ['nodeTalk2', '这题我会，呼噜'] },
    ]),
    ...chapter(2, [
      { id: 5, gone: true, tips: '拖动牛奶给选手', says: ['nan_talk', '喝完了，梦里还得开会'] },
      { id: 6, after: [5], tips: '长按篮子，|拖动毛线到空杯子', says: ['nan_talk', '小时候的电话，能打给谁'] },
      { id: 7, after: [6], tips: '拖动传声筒给选手', says: ['nan_talk', '老板说明天放假，呼噜'] },
    ]),
    ...chapter(3, [
      { id: 10, tips: '拖动小被子给选手', says: ['nai_talk', '我不睡，我就盖盖腿'] },
      { id: 11, tips: '长按电视换台', says: ['nai_talk', '这集好看，评委都看得直点头'] },
      { id: 12, after: [11, 10], tips: '左滑墨镜', says: ['nai_talk', '别换台，我没睡，呼噜'] },
      {
        id: 21,
        after: [11],
        extra: true,
        trap: true,
        errorTips: '您的操作已失误，奶奶爱看的节目不能再换台',
        says: ['nai_talk', '换成相声了，这下更精神了'],
      },
    ]),
  ],
  game: {
    stage: picture(backdrop('stage')),
    after_1: picture(backdrop('stage', 'night'), { hidden }),
    after_21: picture(drawProp('television', { on: 1, show: 'microphone' }), { ...TELEVISION, hidden }),
    huantai: touched(drawProp('television', { on: 1, show: 'people-hugging' }), { ...TELEVISION, hidden }),
    longClick302: touched(drawProp('television', { on: 1, show: 'scroll' }), TELEVISION),
    ledge: picture('wallShelf', { stands: [120, 146], size: 210 }),
    bedBack: picture(drawProp('bed', { part: 'back' }), { stands: [BED[0], BED[1] - 27], scale: SIZE }),
    ren1: figure(pupil, seatIn('bed', BED, pupil, SIZE)),
    ren2: figure(clerk, { ...seatIn('bed', BED, clerk, SIZE), hidden }),
    ren3: figure(granny, { ...seatIn('bed', BED, granny, SIZE), hidden }),
    bedFront: picture(drawProp('bed', { part: 'front' }), { stands: [BED[0], BED[1] - 27], scale: SIZE }),
    after_10: picture('quilt', { at: [BED[0], -225], size: 230, hidden }),
    areaRole: area([300, 330], { at: [BED[0], -150] }),
    kaideng: picture(drawProp('lightSwitch', { on: 1 }), SWITCH),
    scene1: group({
      guandeng: picture('lightSwitch', SWITCH),
      click101: touched(drawProp('lightSwitch', { on: 1 }), SWITCH),
      after_3: picture(
        board,
        { at: [40, -215], size: 130, hidden },
        { sum3: words('3x+7y=？', { letters: 22, color: '#ffffff' }, { at: [0, 3] }) },
      ),
      before_2: group({ move103: carried(board, { at: [235, -560], size: 210 }) }),
      move1033: carried(
        board,
        { at: [235, -560], size: 210, hidden },
        { sum: words('3x+7y=？', { letters: 34, color: '#ffffff' }, { at: [0, 4] }) },
      ),
      move102: carried(chalk, { at: [60, -615], reach: [110, 80] }),
    }),
    scene2: group(
      {
        move201: carried(milk, { at: [20, -560], size: 100 }),
        move2011: carried('cup', { at: [20, -560], size: 100, hidden }),
        move202: carried('icon:yarn', { at: [250, -560], size: 110, hidden }),
        longClick202: touched('icon:basket', { at: [250, -560], size: 140 }),
        move203: carried(
          'cup',
          { at: [20, -560], size: 100, reach: [190, 110], hidden },
          { xian: picture('icon:yarn', { at: [64, -30], size: 70 }) },
        ),
      },
      { hidden },
    ),
    scene3: group(
      {
        LSlide303: touched([190, 120], { at: [-32, -78] }),
        move301: carried('quilt', { at: [20, -560], size: 140 }),
      },
      { hidden },
    ),
    mingpai: group(
      {
        pai2: picture(drawProp('sign', { plain: 1 }), { size: 90 }),
        hao: words('选手', { letters: 28 }, { at: [0, 18] }),
        click: area([0, 0]),
      },
      { at: [-95, -350], size: [90, 100] },
    ),
    clickNameDialog: dialog('一号小明\n昨天睡到中午才起'),
    clickRuleDialog: dialog('谁先睡着谁赢\n灯要黑，脚要暖\n不许想老板'),
    lianL: picture(drape, { at: [-198, 0] }),
    lianR: picture(drape, { at: [198, 0] }),
    zhuchi: figure(host, { at: [-275, -400], scale: 0.9 }),
    pingwei: figure(judge, seatIn('schoolDesk', JUDGE, judge, 0.9)),
    zhuo: picture(drawProp('schoolDesk', { part: 'front' }), { stands: [JUDGE[0], JUDGE[1] + 8], scale: 0.9 }),
    pai: words('评委', { letters: 30, color: '#ffffff', rim: '#7a4a2a' }, { at: [JUDGE[0], JUDGE[1] + 60] }),
    dianti: group({
      inside: picture(backdrop('liftInside')),
      host2: figure(host, { at: [-190, -430], scale: 0.95 }),
    }),
    menL: picture(panel, { at: [-575, 0] }),
    menR: picture(panel, { at: [575, 0] }),
  },
});
