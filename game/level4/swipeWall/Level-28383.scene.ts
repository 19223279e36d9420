// A man has been run over, and strikes sparks. Whatever is good for people makes him worse: he needs a
// screwdriver and a battery, and his guarantee ended yesterday. A patient for whom no doctor is trained.

import { dot, line, rect, repeat } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { dressUpScene } from '../../level/flyingPanel/dressUp.scene.ts';

/**
 * Shorthand for what appears only after a choice or a line, and for the lost page.
 */
const hidden = true;
/**
 * The bed's frame; the grey sock and sleeve he gets later are set separately.
 */
const STEEL = '#8fa0b5';
/**
 * Parts are painted in this order, so the mattress covers the rail, and the pillow lies on top at
 * the left, under the higher end. The box has to take in the wheels, which stick out: the left one
 * reaches from 8 - 13 = -5, and both go down to 152 + 13 = 165, hence x -6 and a height of 166.
 * Larger wheels need a larger box.
 */
const bed = drawing(
  () =>
    rect(0, 0, 16, 150, STEEL, 6) +
    rect(384, 44, 16, 106, STEEL, 6) +
    rect(8, 94, 384, 18, STEEL, 6) +
    rect(14, 52, 372, 46, '#ffffff', 14) +
    rect(14, 84, 372, 14, '#a9dcec', 6) +
    rect(22, 32, 84, 30, '#dff1f8', 14) +
    dot(8, 152, 13, '#4b4a6b') +
    dot(392, 152, 13, '#4b4a6b'),
  () => ({ x: -6, y: 0, width: 412, height: 166 }),
);
/** On legs that are seen on the road. */
const stretcher = drawing(
  () => drawProp('stretcher').svg().replaceAll('#b4acbc', '#6b6f8c'),
  () => drawProp('stretcher').box(),
);
/** He has sixty watts. */
const glow = drawing(() =>
  [-25, 25]
    .map(
      x =>
        repeat(8, i => {
          // The direction of one ray. Eight steps of an eighth of a turn go once round the eye; i
          // = 2 points straight along y, with dx about 0 and dy 1.
          const [dx, dy] = [Math.cos((i * Math.PI) / 4), Math.sin((i * Math.PI) / 4)];
          // A ray runs from 17 to 24 from the centre, which leaves a gap of 2 around the eye's
          // radius of 15. With the eyes at -25 and 25, the rays that face each other end at -1 and
          // 1 and don't cross.
          return line(
            [
              [x + dx * 17, dy * 17],
              [x + dx * 24, dy * 24],
            ],
            '#ffb92e',
            4,
          );
        }) +
        dot(x, 0, 15, '#ffb92e') +
        dot(x, 0, 12, '#fff6b8'),
    )
    .join(''),
);
/**
 * He lies in side view unless an act says otherwise, so each of the won acts repeats pose, view
 * and the glowing eyes; leaving one out would lay him down or put his eyes out for that line. The
 * spark is called before_7_0 and stops with the battery, the third choice of the seventh step. The
 * steps take away zang and lou whichever choice is made, and so the wrong ones put something back:
 * the towel gives dirt again, and the soup a leak of 180 instead of 110.
 */
const patient = person('man', {
  pose: 'lie',
  view: 'side',
  skin: '#b9c6d3',
  hair: 'none',
  wears: 'pyjamas',
  color: 'sky',
  shoes: 'none',
  mood: 'dizzy',
  slots: {
    before_7_0: { icon: 'draw:spark', at: 'head', size: 90, dy: 20, z: 95 },
    zang: { look: 'dirty' },
    lou: { icon: 'draw:leak', at: 'handLeft', size: 110 },
    deng: { icon: glow, at: 'face', size: 100, z: 79, hidden },
  },
  acts: {
    animation: { motion: 'still', mood: 'dizzy' },
    at_won: { pose: 'stand', view: 'front', motion: 'wave', mood: 'happy', shows: ['deng'] },
    at_won_2: { pose: 'stand', view: 'front', motion: 'still', mood: 'happy', shows: ['deng'] },
    at_won_3: { pose: 'stand', view: 'front', motion: 'talk', mood: 'happy', shows: ['deng'] },
    at_lost: { motion: 'still', mood: 'asleep' },
    at_lost_2: { motion: 'still', mood: 'asleep' },
  },
});
/**
 * One doctor for the view, the treatment and both endings. He reacts to each choice through
 * at_right and at_wrong.
 */
const doctor = person('doctor', {
  acts: {
    at_start: { motion: 'run', mood: 'shocked' },
    at_right: { motion: 'thumbsUp', mood: 'joy' },
    at_wrong: { motion: 'scared', mood: 'shocked' },
    at_won: { motion: 'wipe', mood: 'happy' },
    at_won_3: { motion: 'still', mood: 'shocked' },
    at_lost_2: { motion: 'talk', mood: 'worried' },
  },
});
/**
 * She appears only in s2, once for each ending, and so needs acts for the closing lines alone.
 */
const wife = person('oldWoman', {
  acts: {
    at_won_2: { motion: 'give', mood: 'happy' },
    at_won_3: { motion: 'angry', mood: 'angry' },
    at_lost: { motion: 'still', mood: 'shocked' },
    at_lost_2: { motion: 'still', mood: 'worried' },
  },
});

/**
 * The seat che carries him with whatever he lies on, so a change of bed happens beneath him. His
 * first stretcher sits in two nested groups, before_2_1 and before_2_2, because either choice of
 * the second step has to remove it: one brings the bed, the other a stretcher tilted by 8. The
 * scooter shows after 1_1 and goes at next_1, when the corridor appears; that picture comes after
 * the road and cars in s1 but before doctor and patient, so it covers only the street. The last
 * step is won by its third choice, opened by 'merge'.
 */
export default dressUpScene({
  id: 28383,
  name: '病人等不了了',
  title: '抢救冒火花的病人',
  levelType: '搞笑',
  who: 'ren',
  seat: 'che',
  copies: ['jiesuan_ren', 'lost_ren'],
  view: {
    at: [0, -165],
    width: 740,
    of: {
      road0: picture(backdrop('street')),
      che0: picture(stretcher, { at: [-60, -215], size: 425 }),
      ren0: figure(patient, { at: [-60, -167], scale: 0.9 }),
      yi0: figure(doctor, { at: [270, -500] }),
    },
  },
  bubbles: {
    yi_talk: { at: [270, -60], tail: 'right' },
    yi_talk2: { at: [-220, 20], who: ['yi3', 'yi2'] },
    qi_talk: { at: [230, -50], tail: 'right' },
    ren_talk4: { at: [30, -270], who: 'lost_ren' },
    ren_talk2: { at: [10, 50], who: 'jiesuan_ren' },
  },
  speaks: 'yi_talk',
  shuffles: true,
  endsEarly: true,
  lines: {
    start: ['yi_talk', '车没事，人撞出火花了'],
    won: ['yi_talk2', '活了，眼睛都亮了，六十瓦'],
    won_2: ['qi_talk', '我家扫地机器人，还保修吧'],
    won_3: ['ren_talk2', '滴，保修昨天到期，请续费'],
    lost: ['ren_talk4', '滴，电量不足，再见'],
    lost_2: ['yi_talk2', '家属，说明书带了吗'],
    nothing: ['yi_talk', '别愣着，他又冒烟了'],
  },
  steps: [
    {
      asks: '快送医院，这路堵得跟停车场一样',
      left: ['电动车', 'icon:motor-scooter', '他给车充电，车都不用停'],
      right: ['小汽车', 'car', '他一上去，收音机全是他的声'],
      next: [['yi_talk', '到医院了，快']],
      answer: 'left',
    },
    {
      asks: '先躺稳，他可不轻',
      left: ['病床', bed, '嘎吱嘎吱响，不是床，是他'],
      right: ['担架', stretcher, '八个人抬，杆子先断了'],
      answer: 'left',
    },
    {
      asks: '腿松了，一抬就往下掉',
      left: [
        '螺丝刀',
        'icon:screwdriver',
        '拧三圈，他自己说了声谢谢',
        [{ look: 'longSocks', color: 'grey' }, { look: 'steelLeg' }],
      ],
      right: [
        '保守治疗',
        'glassOfWater',
        '喝了三天热水，腿还在地上',
        { icon: 'draw:bandage', at: 'feet', size: 90, z: 95 },
      ],
      answer: 'left',
    },
    {
      asks: '一身灰，先擦干净消消毒',
      hides: ['zang'],
      left: ['消毒水', 'sprayBottle', '擦干净了，后背怎么有个开关'],
      right: ['毛巾', 'towel', '越擦越花，毛巾先脏死了', { look: 'dirty' }],
      answer: 'left',
    },
    {
      asks: '胳膊滋滋往外喷，跟水管子似的',
      hides: ['lou'],
      left: ['橡皮筋', 'hairTie', '扎紧了，像戴了个手镯', { icon: 'draw:hairTie', at: 'handLeft', size: 70 }],
      right: ['补血汤', 'soup', '喝多少，喷多少，墙都补了', { icon: 'draw:leak', at: 'handLeft', size: 180 }],
      answer: 'left',
    },
    {
      asks: '胳膊裂了道缝，得接上',
      left: ['钢板', 'steelSheet', '当的一声，颜色都一样', { wear: 'armSleeves', color: 'grey' }],
      right: ['针线', 'icon:thread', '扎断三根针，线还冒烟了', { icon: 'thread', at: 'handRight', size: 80 }],
      answer: 'left',
    },
    {
      asks: '他是AB型，血库就剩这两瓶',
      left: ['A型血', drawProp('medicineBottle', { color: 'red' }), '他问有没有九五号的'],
      right: ['B型血', drawProp('medicineBottle', { color: 'wine' }), '他尝了尝，说缺点机油'],
      third: ['五号电池', 'icon:battery', '原来他是五号的'],
      opening: 'merge',
      answer: 'third',
    },
  ],
  s1: {
    road: picture(backdrop('street')),
    che1: picture(drawProp('car', { color: 'blue' }), { stands: [70, -300], size: 260 }),
    che2: picture(drawProp('car', { color: 'yellow' }), { stands: [335, -300], size: 260 }),
    pengche: picture('car', { stands: [-240, -330], size: 300 }),
    after_next_1: picture(backdrop('hospitalCorridor'), { hidden }),
    yi: figure(doctor, { at: [285, -470], scale: 0.82 }),
    che: group(
      {
        before_2_1: group({ before_2_2: picture(stretcher, { at: [0, 0], size: 350 }) }),
        after_2_1: picture(bed, { at: [0, 11], size: 400, hidden }),
        after_2_2: picture(stretcher, { at: [0, 2], size: 350, angle: 8, hidden }),
        ren: figure(patient, { at: [0, 37], scale: 0.74 }),
        before_next_1: group({ after_1_1: picture('icon:motor-scooter', { at: [205, 20], size: 150, hidden }) }),
      },
      { at: [0, -440] },
    ),
  },
  s2: {
    ward: picture(backdrop('hospital')),
    yi2: figure(doctor, { at: [-215, -520], scale: 0.92 }),
    qi: figure(wife, { at: [235, -560], scale: 0.95 }),
    jiesuan_ren: figure(patient, { at: [10, -540], scale: 0.95 }),
    page_lost: group(
      {
        ward2: picture(backdrop('hospital')),
        yi3: figure(doctor, { at: [-215, -400], scale: 0.85 }),
        qi2: figure(wife, { at: [215, -420], scale: 0.85 }),
        chuang: picture(bed, { at: [0, -500], size: 420 }),
        lost_ren: figure(patient, { at: [0, -472], scale: 0.8 }),
      },
      { hidden },
    ),
  },
});
