// Everybody sits up straight, and it smells of noodles. The glass looks under seven
// pairs of desks. Under the teacher's own sits the headmaster, who hides from a meeting.

import { path } from '../../../art/draw.ts';
import { drawing, drawProp, type PropName, person } from '../../../art/index.ts';
import { type Art, backdrop, collage, figure, group, picture } from '../../../workshop/kit/index.ts';
import { underGlass } from './underGlass.scene.ts';

/**
 * Marks what starts invisible. Under the desks that is the slot it, which every secret below names
 * in shows, and the phone ji, which only the boy ordering takeout brings out along with his box.
 * The eaters leave their own it unmarked, because their food has to be in sight as soon as their
 * group is. The groups and figures for the endings start hidden too. The cloth before_win2 needs
 * no mark of its own: it sits inside after_win, so it is out of sight as long as that whole group
 * is.
 */
const hidden = true;
/** It hangs down from the teacher's desk, until a boy lifts it. */
const cloth = drawing(
  () =>
    path(
      'M-165,-125H165V115Q137,130 110,115Q82,130 55,115Q27,130 0,115Q-27,130 -55,115Q-82,130 -110,115Q-137,130 -165,115Z',
      '#e0433f',
    ) +
    path(
      'M-110,-125V112M-55,-125V112M0,-125V112M55,-125V112M110,-125V112',
      'none',
      'stroke="#c23733" stroke-width="6"',
    ),
);
/**
 * One slot shared by the pupils and the eaters, so a change here moves the desks in the checks and
 * in the lost ending alike. Its z of 94 is just below the 95 of a pupil's find and the 96 of an
 * eater's food, which keeps both in front of the desk; raise it past them and they would vanish
 * behind the wood. The vertical offsets belong together as well: a find is at 12, only 2 from the
 * desk's 10, while the food is at -95, 105 away from it. The const assertion keeps 'feet' and the
 * icon as exact literals instead of plain strings.
 */
const desk = { icon: 'draw:schoolDesk', at: 'feet', size: 190, dy: 10, z: 94 } as const;
/**
 * Makes a pupil with a desk, a hidden find and a spare phone. The secrets refer to the find as it,
 * whatever the icon is, so one shows list fits them all. The look is spread before slots, so it
 * can set the hair but can't replace the desk. Both pupils of a check get the same role and look,
 * so that only the find tells them apart. The options for a drawn icon come last, so a call that
 * needs them has to spell out look and size too, as the phone with the old woman does with its
 * hair and 110.
 */
const pupil = (who: 'schoolboy' | 'schoolgirl', icon: string, look = {}, size = 110, drawn = {}) =>
  person(who, {
    ...look,
    slots: {
      desk,
      it: { icon, drawn, at: 'feet', size, dy: 12, z: 95, hidden },
      ji: { icon: 'mobile-phone', size: 60, hidden },
    },
  });

/** What the teacher has overlooked is eaten. */
const eater = (who: 'schoolboy' | 'schoolgirl', x: number, icon: string) =>
  figure(
    person(who, {
      pose: 'sit',
      slots: { desk, it: { icon, at: 'feet', size: 100, dy: -95, z: 96 } },
      acts: { animation: { motion: 'eat', mood: 'joy' } },
    }),
    { at: [x, -395], scale: 1.2 },
  );

/** A book with half a game of chess in it, and a phone with the other half. */
const fromClose = (what: Art | PropName) =>
  picture(collage([what, 0, 0, 460], ['icon:chess-pawn', -50, 50, 110], ['icon:chess-pawn', 60, -50, 110]), {
    at: [0, 0],
  });

/**
 * Each check has two pupils with one secret each, and right is the index of the one whose find is
 * taken: 0 is answered by one in bye, 1 by two. The last check has 2 instead, and its no line
 * tells that taking one find is useless, as the other boy would play on alone. The endings repeat
 * finds from the checks: the noodles, joystick and takeout box of checks 1, 3 and 5 stand on the
 * teacher's table at 80, 175 and 270, centred on its 175, and the eaters hold the noodles and the
 * box. Change them together.
 */
export default underGlass({
  id: 28761,
  name: '课桌下藏了啥',
  title: '照一照，谁藏了不该藏的',
  loses: { at: 'end', tells: 'last' },
  levelType: '真假',
  view: { at: [0, 0], width: 640 },
  buttons: ['没收', '没收'],
  waits: 'first',
  returns: true,
  deals: true,
  scale: 1.2,
  voice: 'boy',
  bubbles: {
    talk1: { at: [0, 176], who: 'mainSk', tail: 'right' },
    talk2: { at: [-190, 172], who: 'after_win2' },
    talk3: { at: [140, -80], who: 'new_win2' },
  },
  lines: {
    start: ['talk1', '坐得越直，桌子底下越有事'],
    start2: ['talk1', '怎么还有股面香'],
    nothing: ['one', '老师，那是我本人'],
    denied: ['one', '老师，您照全了没有'],
    spared: ['one', '老师，这个也要收呀'],
    wrong: ['talk1', '这个不能收，收了我心里难受'],
    wrong_2: ['talk1', '还给人家，我道歉'],
    wrong_3: ['talk1', '收错了，家长来了三个'],
    lose: ['talk1', '该收的没收，教室里开饭了'],
    win: ['talk1', '都交上来，先放我讲台底下'],
    win2: ['talk2', '老师，讲台底下有人'],
    win3: ['talk3', '嘘，我在躲开会'],
  },
  checks: [
    {
      hello: ['talk1', '这两位，谁在咽口水'],
      people: [
        {
          who: pupil('schoolboy', 'draw:cupNoodles'),
          secrets: [
            {
              name: '左边的课桌下',
              at: 'feet',
              shows: ['it'],
              act: ['still', 'worried'],
              says: '是科学课，观察它三分钟',
            },
          ],
        },
        {
          who: pupil('schoolboy', 'draw:exerciseBook'),
          secrets: [
            {
              name: '右边的课桌下',
              at: 'feet',
              shows: ['it'],
              act: ['still', 'shy'],
              says: '是作业，太多了，桌上放不下',
            },
          ],
        },
      ],
      right: 0,
      bye: ['one', '三分钟到了，您趁热吃'],
    },
    {
      hello: ['talk1', '谁的桌子底下，沙沙响'],
      people: [
        {
          who: pupil('schoolgirl', 'draw:pillow'),
          secrets: [
            {
              name: '左边的课桌下',
              at: 'feet',
              shows: ['it'],
              act: ['give', 'shy'],
              says: '给您的靠垫，您站一天了',
            },
          ],
        },
        {
          who: pupil('schoolgirl', 'turtle'),
          secrets: [
            {
              name: '右边的课桌下',
              at: 'feet',
              shows: ['it'],
              act: ['still', 'worried'],
              says: '它来旁听的，学得慢，您别催',
            },
          ],
        },
      ],
      right: 1,
      bye: ['two', '您牵着它走，明年能到办公室'],
    },
    {
      hello: ['talk1', '你们俩，手去哪了'],
      people: [
        {
          who: pupil('schoolboy', 'joystick', { hair: 'spiky' }),
          secrets: [
            {
              name: '左边的课桌下',
              at: 'feet',
              shows: ['it'],
              act: ['still', 'joy'],
              says: '等下，先救公主，再救数学',
            },
          ],
        },
        {
          who: pupil('schoolboy', 'bread', { hair: 'spiky' }),
          secrets: [
            {
              name: '右边的课桌下',
              at: 'feet',
              shows: ['it'],
              act: ['still', 'sad'],
              says: '早饭，留了半个给看门的爷爷',
            },
          ],
        },
      ],
      right: 0,
      bye: ['one', '您先存个档，再没收'],
    },
    {
      hello: ['talk1', '谁在下面小声报答案'],
      people: [
        {
          who: pupil('schoolgirl', 'potted-plant', { hair: 'buns' }),
          secrets: [
            {
              name: '左边的课桌下',
              at: 'feet',
              shows: ['it'],
              act: ['hugSelf', 'love'],
              says: '它怕冷，我给它暖暖根',
            },
          ],
        },
        {
          who: pupil('schoolgirl', 'draw:phone', { hair: 'buns' }, 110, { show: 'old-woman' }),
          secrets: [
            {
              name: '右边的课桌下',
              at: 'feet',
              shows: ['it'],
              act: ['coverEyes', 'shy'],
              says: '是我奶奶，她在视频里一起上课',
            },
          ],
        },
      ],
      right: 1,
      bye: ['two', '奶奶，您被没收了，别挂'],
    },
    {
      hello: ['talk1', '后门那边，谁在喊外卖'],
      people: [
        {
          who: pupil('schoolboy', 'takeout-box', { hair: 'curly' }),
          secrets: [
            {
              name: '左边的课桌下',
              at: 'feet',
              shows: ['it', 'ji'],
              act: ['phone', 'happy'],
              says: '喂，放后门，别敲，我咳嗽两声',
            },
          ],
        },
        {
          who: pupil('schoolboy', 'umbrella', { hair: 'curly' }),
          secrets: [
            {
              name: '右边的课桌下',
              at: 'feet',
              shows: ['it'],
              act: ['give', 'happy'],
              says: '多带了一把，谁没带给谁',
            },
          ],
        },
      ],
      right: 0,
      bye: ['one', '您收，货到付款'],
    },
    {
      hello: ['talk1', '我的粉笔，怎么有股火药味'],
      people: [
        {
          who: pupil('schoolgirl', 'firecracker'),
          secrets: [
            {
              name: '左边的课桌下',
              at: 'feet',
              shows: ['it'],
              act: ['still', 'evil'],
              says: '是红粉笔，点着了写得快',
            },
          ],
        },
        {
          who: pupil('schoolgirl', 'draw:chalk'),
          secrets: [
            {
              name: '右边的课桌下',
              at: 'feet',
              shows: ['it'],
              act: ['give', 'shy'],
              says: '断的我捡回来，接好还您',
            },
          ],
        },
      ],
      right: 0,
      bye: ['one', '老师，您写字轻点'],
    },
    {
      hello: ['talk1', '最后两位，怎么老对眼神'],
      people: [
        {
          who: pupil('schoolboy', 'draw:exerciseBook'),
          secrets: [
            {
              name: '左边的课桌下',
              at: 'feet',
              shows: ['it'],
              act: ['think', 'smug'],
              closeUp: fromClose('exerciseBook'),
              says: '是本书，里面夹了半副棋',
            },
          ],
        },
        {
          who: pupil('schoolboy', 'draw:phone', {}, 110, { show: 'chess-pawn' }),
          secrets: [
            {
              name: '右边的课桌下',
              at: 'feet',
              shows: ['it'],
              act: ['think', 'worried'],
              closeUp: fromClose(drawProp('phone', { show: 'chess-pawn' })),
              says: '是手机，下到一半，该他走了',
            },
          ],
        },
      ],
      right: 2,
      bye: ['two', '没收没用，棋在我脑子里'],
      no: ['talk1', '收一个没用，另一个自己跟自己下'],
    },
  ],
  game: {
    place: picture(backdrop('classroom')),
    mainSk: figure(
      person('teacher', {
        acts: {
          at_win: 'point',
          at_win2: { motion: 'still', mood: 'shocked' },
          at_win3: { motion: 'coverEyes', mood: 'shy' },
          at_lose: { motion: 'still', mood: 'sad' },
        },
      }),
      {
        at: [0, -250],
        scale: 0.74,
      },
    ),
    after_win2: figure(person('schoolboy', { acts: { animation: 'point' } }), { at: [-185, -395], scale: 1.2, hidden }),
    new_win2: figure(person('oldMan', { wears: 'suit', color: 'navy', pose: 'crouch', mood: 'worried' }), {
      at: [185, -390],
      scale: 0.72,
      hidden,
    }),
    after_lose: group(
      { zuo: eater('schoolboy', -185, 'draw:cupNoodles'), you: eater('schoolgirl', 185, 'takeout-box') },
      { hidden },
    ),
    after_win: group(
      {
        tai: picture('table', { stands: [175, -395], size: [390, 350] }),
        before_win2: picture(cloth, { at: [175, -252], size: 330 }),
        mian: picture('cupNoodles', { stands: [80, -62], size: 84 }),
        you: picture('icon:joystick', { stands: [175, -62], size: 80 }),
        he: picture('icon:takeout-box', { stands: [270, -62], size: 84 }),
      },
      { hidden },
    ),
  },
});
