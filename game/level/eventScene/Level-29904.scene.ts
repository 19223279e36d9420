// Eight people run from a ghost by eight ways, and all of these lead into the same courtyard. She has laid the table there:
// she needs three more for a game.

import { rect } from '../../../art/draw.ts';
import { animal, drawing, drawProp, person } from '../../../art/index.ts';
import { type Actor, backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { carried, eventScene, touched } from './eventScene.scene.ts';
import { inTurn } from './turns.scene.ts';

/** Whose turn it is waits in the middle. */
const comes = (who: Actor, scale = 0.5) =>
  carried(
    undefined,
    { at: [0, -480], size: [130, 250], hidden: true },
    { comer: figure(who, { at: [0, -125], scale }) },
  );
const scared = { mood: 'scared' } as const;

export default eventScene({
  id: 29904,
  name: '八个人快跑',
  title: '让8个人从合适的地方跑',
  loses: { at: 'end', back: 'step' },
  levelType: '动脑',
  view: {
    at: [0, 0],
    width: 620,
    of: {
      house: picture(backdrop('room', 'night')),
      fireplace: picture('fireplace', { stands: [-20, -60], size: 230 }),
      ghost: figure(person('ghost', { mood: 'sad' }), { at: [-220, -200], scale: 0.62 }),
      athlete: figure(person('athlete', scared), { at: [20, -200], scale: 0.56 }),
      santa: figure(person('santa', scared), { at: [210, -200], scale: 0.56 }),
    },
  },
  bubbles: {
    man: { at: [40, -320], voice: 'man' },
    woman: { at: [40, -320], voice: 'woman' },
    kid: { at: [40, -370], voice: 'boy' },
    old: { at: [40, -320], voice: 'oldMan' },
    ghost: { at: [-230, -300], voice: 'ghost' },
    host: { at: [40, 200], voice: 'ghost', mood: 'joy' },
  },
  ...inTurn(
    [
      {
        to: 'window',
        asks: ['man', '我跳高冠军，哪里高'],
        tips: '拖动运动员到窗户',
        says: ['man', '三米八，刷新纪录'],
      },
      {
        to: 'chimney',
        test: 9,
        asks: ['old', '我一辈子只走一种门'],
        tips: '上滑火苗，拖动圣诞老人到壁炉',
        says: ['old', '往上爬，回家的感觉'],
      },
      {
        to: 'broom',
        test: 10,
        asks: ['woman', '我的车呢，就一根棍那辆'],
        tips: '双击衣柜，拖动女巫到扫把',
        says: ['woman', '没油了，不对，它不用油'],
      },
      {
        to: 'hat',
        asks: ['man', '鸽子进得去，我也进得去'],
        tips: '拖动魔术师到礼帽',
        says: ['man', '消失成功，没人鼓掌'],
      },
      {
        to: 'hole',
        test: 11,
        asks: ['man', '我做贼的，地上走不惯'],
        tips: '上滑地毯，拖动小偷到洞里',
        says: ['man', '这洞眼熟，我挖的'],
      },
      {
        to: 'bath',
        asks: ['woman', '没有腿，有水就行'],
        tips: '拖动美人鱼到浴缸',
        says: ['woman', '下水道我熟，都是亲戚'],
      },
      {
        to: 'balloon',
        test: 12,
        asks: ['kid', '我才三十斤，能飘吗'],
        tips: '拖动打气筒到气球，再拖动小孩到气球',
        says: ['kid', '妈妈，我长高了'],
      },
      {
        to: 'pipe',
        asks: ['kid', '汪，门太大，我走小门'],
        tips: '拖动小狗到墙角的小洞',
        says: ['kid', '汪，屁股卡了一下'],
      },
    ],
    {
      start: ['ghost', '都别走呀，我一个人无聊'],
      start2: ['man', '快跑，一个一个来'],
      miss_window: ['ghost', '窗户那么高，摔着了我心疼'],
      miss_chimney: ['ghost', '这位钻不进烟囱，坐会儿吧'],
      miss_broom: ['ghost', '没驾照，别骑'],
      miss_pipe: ['ghost', '头进去了，别的呢'],
      miss_balloon: ['ghost', '你太沉了，气球说的'],
      miss_hat: ['ghost', '帽子里有只脚，我看见了'],
      miss_hole: ['ghost', '地下黑，陪我聊天多好'],
      miss_bath: ['ghost', '洗个澡再走？热水有'],
      lose: ['ghost', '抓到三个，正好凑一桌'],
      win: ['host', '前门后门，都通我后院'],
      win2: ['host', '跑累了吧，坐下打两圈'],
    },
    [
      { id: 9, tips: '上滑火苗', says: ['', '火灭了，烟囱凉快了'] },
      { id: 10, tips: '双击衣柜', says: ['', '扫把停在这，还上了锁'] },
      { id: 11, tips: '上滑地毯', says: ['', '地毯下面有个洞'] },
      { id: 12, tips: '拖动打气筒到气球', says: ['', '打满了，别松手'] },
    ],
  ),
  messageAt: [0, 330],
  game: {
    house: picture(backdrop('room', 'night')),
    windowFrame: picture('window', { at: [-60, 210], size: 150 }),
    fireplace: picture('fireplace', { stands: [-270, -40], size: 200 }),
    before_9: picture('fire', { stands: [-270, -30], size: 80 }),
    after_9: picture(
      drawing(() => rect(-44, -64, 88, 64, '#3a2530', 20)),
      { stands: [-270, -40], hidden: true },
    ),
    after_10: picture('icon:broom', { at: [290, 60], size: 130, hidden: true }),
    holeInFloor: picture('icon:hole', { at: [275, -130], size: 150 }),
    balloonThing: picture('icon:balloon', { at: [110, 100], size: 90 }),
    after_12: picture('icon:balloon', { at: [110, 120], size: 180, hidden: true }),
    tub: picture('bathtub', { stands: [-250, -260], size: 210 }),
    hatThing: picture('icon:top-hat', { at: [-70, -80], size: 130 }),
    mouseHole: picture('icon:hole', { at: [130, -60], size: 100 }),
    ghostSk: figure(
      person('ghost', {
        mood: 'sad',
        acts: {
          animation: 'float',
          at_win: { motion: 'float', mood: 'happy' },
          at_win2: { motion: 'wave', mood: 'joy' },
        },
      }),
      {
        at: [-270, -640],
        scale: 0.62,
      },
    ),
    window: touched([150, 150], { at: [-60, 210] }),
    chimney: touched([200, 190], { at: [-270, 50] }),
    broom: touched([140, 210], { at: [290, 60] }),
    balloon: touched([150, 180], { at: [110, 100] }),
    hat: touched([130, 120], { at: [-70, -80] }),
    pipe: touched([110, 100], { at: [130, -60] }),
    hole: touched([160, 120], { at: [275, -130] }),
    bath: touched([210, 140], { at: [-250, -200] }),
    fireBox: touched([100, 100], { at: [-270, 0] }),
    closet: touched('wardrobe', { at: [290, 60], size: [140, 220] }),
    rugBox: touched('carpet', { at: [275, -130], size: 190 }),
    pumpBox: carried('bicyclePump', { at: [270, -560], size: 90 }),
    come1: comes(person('athlete', scared)),
    come2: comes(person('santa', scared)),
    come3: comes(person('witch', scared)),
    come4: comes(person('groom', { ...scared, slots: { wand: { icon: 'magic-wand', at: 'handRight', size: 110 } } })),
    come5: comes(person('thief', scared)),
    come6: comes(person('mermaid', scared)),
    come7: comes(person('boy', scared), 0.6),
    come8: comes(animal('dog', { mood: 'scared' }), 0.56),
    after_win: group(
      {
        yard: picture(backdrop('park', 'night')),
        table: picture(drawProp('table', { cloth: '#3fbf7f' }), { stands: [0, -300], size: 330 }),
        tiles: picture('icon:mahjong-red-dragon', { at: [0, -130], size: 80 }),
        hostSk: figure(person('ghost', { mood: 'joy', acts: { animation: 'wave' } }), { at: [0, -120], scale: 0.6 }),
        guest1: figure(person('athlete', { pose: 'sit', mood: 'bored' }), { at: [-250, -330], scale: 0.6 }),
        guest2: figure(person('santa', { pose: 'sit', mood: 'happy' }), { at: [250, -330], scale: 0.6 }),
        guest3: figure(person('witch', { pose: 'sit', mood: 'smug' }), { at: [0, -560], scale: 0.6 }),
      },
      { hidden: true },
    ),
  },
});
