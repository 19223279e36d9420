// A woman has her toilet cleaned from top to bottom. When it shines, nobody may use it any more.

import { drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, onTwoShelves, picture } from '../../../workshop/kit/index.ts';
import { propBoxScene, touched } from './propBox.scene.ts';

const hidden = true;
const wife = person('woman', {
  wears: 'casual',
  color: 'purple',
  hair: 'bun',
  mood: 'disgusted',
  acts: {
    animation: { motion: 'handsOnHips', mood: 'disgusted' },
    while: { motion: 'nod', mood: 'happy' },
    at_win: { motion: 'clap', mood: 'joy' },
    at_win2: { motion: 'no', mood: 'angry' },
  },
});
const husband = person('man', {
  wears: 'pyjamas',
  color: 'blue',
  mood: 'worried',
  slots: { paper: { icon: 'roll-of-paper', at: 'handRight', size: 90 } },
  acts: {
    animation: { motion: 'stomp', mood: 'worried' },
    at_win2: { motion: 'still', mood: 'shocked' },
    at_win3: { motion: 'run', mood: 'cry' },
  },
});

export default propBoxScene({
  id: 28065,
  name: '帮女人打扫厕所',
  title: '帮女人打扫厕所',
  loses: {},
  levelType: '动脑',
  counts: true,
  view: { at: [0, -10], width: 740 },
  bubbles: { talk1: { at: [-215, 130], voice: 'woman' }, talk2: { at: [235, 130], tail: 'right', voice: 'man' } },
  lines: {
    start: ['talk1', '这厕所，苍蝇进来都戴口罩'],
    start2: ['talk2', '快点扫，我等着用呢'],
    not_9: ['talk1', '里面还堵着，喷啥都没用'],
    not_10: ['talk1', '裂缝还没补，贴上也掉'],
    win: ['talk1', '真干净，都能照出人影'],
    win2: ['talk1', '站住，这么干净谁也不许用'],
    win3: ['talk2', '那我去楼下公厕'],
  },
  vain: {
    wifeSk: ['talk1', '我负责指挥'],
    husbandSk: ['talk2', '别碰我，我憋着呢'],
    else: ['talk1', '那儿用不上这个'],
  },
  steps: [
    { id: 1, tips: '拖动海绵到脏镜子', says: ['talk1', '原来镜子里那个人是我'] },
    { id: 2, tips: '拖动抹布到污渍上', says: ['talk1', '这块我以为是花纹'] },
    { id: 3, tips: '拖动吸尘器到灰尘', says: ['talk2', '我的另一只拖鞋找着了'] },
    { id: 4, tips: '拖动马桶塞到马桶', says: ['talk2', '通了，出来一个小黄鸭'] },
    { id: 5, tips: '拖动胶带到漏水的管子', says: ['talk1', '不滴答了，我都听习惯了'] },
    { id: 6, tips: '长按排气扇', says: ['talk1', '转了，这味儿归楼上了'] },
    { id: 7, tips: '双击灯泡', says: ['talk1', '亮了，还不如不亮'] },
    { id: 8, tips: '拖动补墙膏到墙上的裂缝', says: ['talk1', '补上了，隔壁大爷不能聊天了'] },
    { id: 9, tips: '拖动香水到马桶', says: ['talk2', '闻着像商场一楼'] },
    { id: 10, tips: '拖动挂画到补好的墙', says: ['talk1', '厕所挂名画，有身份'] },
  ],
  game: {
    room: picture(backdrop('room')),
    mirror: picture('mirror', { at: [-55, 150], size: 130 }),
    before_1: picture('stain', { at: [-55, 150], size: 90 }),
    area_1: area([170, 190], { at: [-55, 150] }),
    fan: touched('vent', { at: [95, 270], size: 110 }),
    before_6: picture('stinkCloud', { at: [20, 40], size: 130 }),
    lightBox: touched('icon:light-bulb', { at: [-230, 290], size: 95 }),
    after_7: picture('glow', { at: [-230, 290], size: 210, hidden }),
    before_8: picture('crack', { at: [110, 130], size: 120 }),
    area_8: area([170, 170], { at: [110, 130] }),
    after_10: picture('scrollPainting', { at: [110, 120], size: 120, hidden }),
    toilet: picture(drawProp('toilet', { open: 1 }), { stands: [0, -300], size: 210 }),
    area_4: area([230, 260], { at: [0, -180] }),
    area_9: area([230, 260], { at: [0, -180] }),
    after_9: picture('sparkles', { at: [0, -170], size: 200, hidden }),
    before_5: picture('leak', { at: [-110, -60], size: 100 }),
    area_5: area([150, 150], { at: [-110, -60] }),
    wifeSk: figure(wife, { at: [-245, -325], scale: 0.85 }),
    husbandSk: figure(husband, { at: [250, -325], scale: 0.85 }),
    before_2: picture('stain', { at: [120, -300], size: 110 }),
    area_2: area([170, 120], { at: [120, -300] }),
    before_3: picture('dust', { at: [-115, -310], size: 130 }),
    area_3: area([190, 120], { at: [-115, -310] }),
    list: onTwoShelves({
      propBox_9: ['perfume', '香水'],
      propBox_3: ['vacuum', '吸尘器'],
      propBox_8: ['filler', '补墙膏'],
      propBox_1: ['icon:sponge', '海绵'],
      propBox_10: ['scrollPainting', '挂画'],
      propBox_4: ['icon:plunger', '马桶塞'],
      propBox_5: ['tape', '胶带'],
      propBox_2: ['rag', '抹布'],
    }),
  },
});
