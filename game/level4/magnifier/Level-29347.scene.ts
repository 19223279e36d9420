// At night people ring at a block of flats and say that they live there. One is new to kidnapping, one has jam
// on his apron, one got tired of waiting for the doctor. The last one has really lived there, only longer ago.

import { rect } from '../../../art/draw.ts';
import { COVERED, drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, window } from '../../../workshop/kit/index.ts';
import { underGlass } from './underGlass.scene.ts';

const hidden = true;
/** The wall between him and the street, cut open, with the door that he keeps shut. */
const gate = drawing(
  () =>
    rect(-16, -850, 32, 500, '#3c3a5e') + rect(-10, -350, 20, 760, '#8a5a44', 4) + rect(-22, 40, 44, 14, '#ffc83d', 7),
  () => ({ x: -22, y: -COVERED.height / 2, width: 44, height: COVERED.height }),
);

export default underGlass({
  id: 29347,
  name: '门外不是业主',
  title: '揭穿业主们的伪装',
  set: { swipeReach: 30 },
  levelType: '真假',
  view: { at: [-40, 10], width: 640 },
  waits: 'first',
  opening: backdrop('street', 'night'),
  reacts: { caught: ['angry', 'angry'], wronged: ['angry', 'angry'], spared: ['laugh', 'joy'] },
  buttons: ['不开门', '开门'],
  tools: { fu: ['talisman', '符', '414', [-305, -385]] }, // out of the drawer
  voice: 'man',
  bubbles: {
    talk1: { at: [-230, 110], who: 'mainSk', voice: 'man' },
    talk2: { at: [-105, 95], who: 'after_win2' },
  },
  lines: {
    start: ['', '半夜按门铃的，都说自己是业主'],
    start2: ['talk1', '我是看门的，一个都没见过'],
    nothing: ['one', '师傅，那里是冻的'],
    wrong: ['talk1', '坏了，刚才那张脸没对上'],
    wrong_2: ['talk1', '业委会要找我谈话了'],
    lose: ['talk1', '业委会换了人，头一个换的是我'],
    win: ['talk1', '四个都走了，我把门锁好'],
    win2: ['talk2', '师傅，钥匙落你这了'],
    win3: ['talk1', '您怎么从里面出来的'],
  },
  vain: {
    mainSk: { tool_fu: ['talk1', '符贴上了，我当便条撕了'] },
    before_found_414: ['talk1', '抽屉紧，得往下拉'],
  },
  checks: [
    {
      hello: ['talk1', '这位说住八楼，还带着书'],
      people: [
        {
          who: person('man', {
            wears: 'trenchCoat',
            slots: {
              ji: { icon: 'mobile-phone', at: 'handLeft', size: 80 },
              sheng: { icon: 'draw:rope', at: 'handLeft', size: 110, hidden },
              shu: { icon: 'books', at: 'handRight', size: 110 },
              wa: { icon: 'draw:ragDoll', at: 'handRight', size: 120, hidden },
              zhou: { look: 'eyeBags', hidden },
              hu: { look: 'beard', color: 'grey', hidden },
            },
          }),
          secrets: [
            {
              name: '手机',
              at: 'left',
              hides: ['ji'],
              shows: ['sheng'],
              act: ['still', 'worried'],
              says: '绳子，绑人，不是，绑行李',
            },
            {
              name: '书',
              at: 'right',
              hides: ['shu'],
              shows: ['wa'],
              act: ['still', 'shy'],
              says: '布娃娃，练手的，我头天上班',
            },
            {
              name: '脸',
              at: 'face',
              shows: ['zhou', 'hu'],
              act: ['coverEyes', 'shocked'],
              says: '师父说，装年轻点好骗',
            },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '娃娃放下，你师父让我抓走了'],
      no: ['talk1', '他绑住了自己，还喊我解开'],
    },
    {
      hello: ['talk1', '这位住十二楼，围裙真干净'],
      people: [
        {
          who: person('man', {
            wears: 'casual',
            color: 'grey',
            slots: {
              wei: { wear: 'apron', color: 'white' },
              dao: { icon: 'kitchen-knife', at: 'chest', size: 120, dy: 110, z: 93, hidden },
              jiang: { icon: 'draw:stain', color: 'red', at: 'chest', size: 76, dy: 10, z: 92, hidden },
              jing: { look: 'glasses' },
              hen: { look: 'plaster', hidden },
            },
          }),
          secrets: [
            {
              name: '围裙',
              at: 'belly',
              hides: ['wei'],
              shows: ['dao'],
              act: ['still', 'smug'],
              says: '刀是来切面包的，全楼的面包',
            },
            { name: '胸口', at: 'chest', shows: ['jiang'], act: ['wipe', 'shy'], says: '别怕，是草莓酱，你舔舔' },
            {
              name: '眼镜',
              at: 'face',
              hides: ['jing'],
              shows: ['hen'],
              act: ['still', 'worried'],
              says: '果酱瓶挠的，盖子拧不开',
            },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '十二楼的面包，不归你切'],
      no: ['talk1', '楼道里全是果酱，蚂蚁也来了'],
    },
    {
      hello: ['talk1', '这位是大夫，说来出诊'],
      people: [
        {
          who: person('doctor', {
            slots: {
              huan: { icon: 'admission-tickets', at: 'handRight', size: 105, hidden },
              yi: { wear: 'pyjamas', color: 'sky', hidden },
              fa: { hair: 'messy', color: 'black', hidden },
            },
          }),
          secrets: [
            { name: '右边的手', at: 'right', shows: ['huan'], act: ['still', 'shy'], says: '挂号单，前面还有三百个' },
            {
              name: '头发',
              at: 'head',
              hides: ['hair'],
              shows: ['fa'],
              act: ['still', 'bored'],
              says: '等大夫等的，头发都长了',
            },
            {
              name: '白大褂',
              at: 'legs',
              where: [125, -228, 150, 290], // all of the coat
              hides: ['clothes'],
              shows: ['yi'],
              act: ['nod', 'happy'],
              says: '他不来，我就自己上了，你哪疼',
            },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '我不疼，您先回去把号排完'],
      no: ['talk1', '他给全楼开了药，都是糖'],
    },
    {
      hello: ['talk1', '这姑娘一身凉气，门拦得住吗'],
      people: [
        {
          who: person('woman', {
            wears: 'sundress',
            color: 'white',
            hair: 'long',
            hairColor: 'black',
            slots: {
              zhi: { look: 'longNails', hidden },
              hua: { icon: 'white-flower', at: 'handRight', size: 100 },
              diao: { icon: 'wilted-flower', at: 'handRight', size: 110, hidden },
              bai: { face: 'sleepy', hidden },
              fu: { icon: 'draw:talisman', at: 'chest', size: 100, z: 96, hidden },
            },
          }),
          secrets: [
            {
              name: '左边的手',
              at: 'left',
              spare: true,
              shows: ['zhi'],
              act: ['wave', 'shy'],
              says: '指甲长，按门铃不用抬手',
            },
            {
              name: '花',
              at: 'right',
              spare: true,
              hides: ['hua'],
              shows: ['diao'],
              act: ['give', 'sad'],
              says: '我买的时候，还是鲜的，清朝',
            },
            {
              name: '脸',
              at: 'face',
              spare: true,
              hides: ['face'],
              shows: ['bai'],
              act: ['haunt', 'sleepy'],
              says: '外面好冷呀，开开门嘛',
            },
            {
              name: '抽屉',
              at: 'all',
              by: 'down',
              where: [-305, -478, 110, 110],
              says: ['talk1', '抽屉里这张，是上一任留的'],
            },
            {
              name: '她身上',
              at: 'chest',
              by: 'fu',
              deeper: '先把抽屉拉开',
              shows: ['fu'],
              act: ['float', 'scared'],
              says: '好好好，我走，我走窗户',
            },
          ],
          kept: person('ghost'),
        },
      ],
      right: 2,
      bye: ['talk1', '她以前真住这，住得早了点'],
      no: ['talk1', '开不开门，她都进得来'],
    },
  ],
  game: {
    place: picture(backdrop('hallway', 'night')),
    outside: window(
      [420, COVERED.height],
      { street: picture(backdrop('street', 'night'), { at: [-60, 0] }) },
      { at: [185, 0] },
    ),
    gate: picture(gate, { at: [-28, 0] }),
    after_lose: group(
      {
        after_no_1: figure(person('man', { wears: 'trenchCoat' }), { at: [-330, -300], scale: 0.5, hidden }),
        after_no_2: figure(person('man', { color: 'grey' }), { at: [-115, -280], scale: 0.5, hidden }),
        after_no_3: figure(person('doctor'), { at: [-150, -300], scale: 0.5, hidden }),
        after_no_4: figure(person('ghost'), { at: [-80, -300], scale: 0.5, hidden }),
      },
      { hidden },
    ),
    mainSk: figure(
      person('oldMan', {
        wears: 'police',
        slots: { hat: { look: 'policeHat' } },
        acts: {
          at_win: { motion: 'nod', mood: 'happy' },
          at_win2: { motion: 'still', mood: 'shocked' },
          at_lose: { motion: 'still', mood: 'sad' },
        },
      }),
      { at: [-230, -395], scale: 0.88 },
    ),
    after_win2: figure(
      person('ghost', {
        slots: { yao: { icon: 'old-key', at: 'handRight', size: 90 } },
        acts: { animation: { motion: 'idle', mood: 'happy' } },
      }),
      { at: [-105, -330], scale: 0.72, hidden },
    ),
  },
  desk: {
    after_4: group(
      {
        before_found_414: picture('nightstand', { at: [-305, -478], size: 105 }),
        after_found_414: picture(drawProp('nightstand', { open: 1 }), { at: [-305, -478], size: 105, hidden }),
      },
      { hidden },
    ),
  },
});
