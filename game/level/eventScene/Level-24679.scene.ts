// An hour before dinner every kitchen machine is on strike. None of them is broken: they want to be looked after for once.

import { rect, shape } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, type Place, picture } from '../../../workshop/kit/index.ts';
import { carried, eventScene, onShelf } from './eventScene.scene.ts';

const hidden = true;

type Look = Parameters<typeof picture>[0];
/** A machine with its face, and what cheers it up. `face` is where that looks at us, `gift` where it wears the thing. */
const machine = <const N extends number>(
  id: N,
  what: Look,
  place: Place,
  face: readonly [x: number, y: number, size: number, color?: 'white'],
  [gift, ...where]: readonly [Look, x: number, y: number, size: number],
) => {
  const [x, y, size, color] = face;
  const look = (mood: 'sadFace' | 'gladFace') =>
    picture(drawProp(mood, { ...(color && { color }) }), { at: [x, y], size });
  return group(
    {
      look: picture(what, { ...place, at: [0, 0] }),
      [`before_${id}`]: group({ face: look('sadFace') }),
      [`after_${id}`]: group(
        { face: look('gladFace'), gift: picture(gift, { at: [where[0], where[1]], size: where[2] }) },
        { hidden },
      ),
    },
    { at: place.at! },
  );
};

/** The seat belt, buckled round the toaster. */
const strap = drawing(
  () => rect(0, 6, 160, 16, '#4a3b5c', 4) + rect(62, 0, 36, 28, '#f2435d', 6) + rect(72, 10, 16, 8, '#ffffff', 3),
  () => ({ x: 0, y: 0, width: 160, height: 28 }),
);

/** Hangs above the stove. */
const cookerHood = drawing(
  () =>
    rect(62, 0, 56, 50, '#a9b0c6') +
    shape('50,40,0 130,40,0 180,96,0 0,96,0', '#c6ccdd') +
    rect(0, 92, 180, 30, '#8f97b0', 6) +
    rect(60, 118, 60, 8, '#ffe9a8', 3),
  () => ({ x: 0, y: 0, width: 180, height: 126 }),
);

const mum = person('mother', {
  mood: 'worried',
  slots: { apron: { wear: 'apron', color: 'orange' } },
  acts: {
    at_start: { motion: 'scared', mood: 'scared' },
    at_start2: { motion: 'idle', mood: 'worried' },
    at_9: { motion: 'happy', mood: 'joy' },
    at_win: { motion: 'handsOnHips', mood: 'smug' },
  },
});
const dad = person('father', {
  mood: 'hungry',
  slots: { his: { wear: 'apron', color: 'orange', hidden } },
  acts: {
    at_9: { motion: 'scared', mood: 'shocked', shows: ['his'] },
    at_win: { motion: 'wipe', mood: 'dizzy', shows: ['his'] },
  },
});

export default eventScene({
  id: 24679,
  name: '厨房电器罢工',
  title: '哄好罢工的电器',
  loses: { at: 1, back: 'mistake' },
  levelType: '搞笑',
  view: { at: [0, -115], width: 740 },
  teller: 'boy',
  messageAt: [0, 350],
  bubbles: {
    mum_talk: { at: [-90, -130] },
    dad_talk: { at: [180, -130], tail: 'right' },
  },
  lines: {
    start: ['mum_talk', '饭点到了，它们一个都不干活'],
    start2: ['', '天天让我们干活，谁关心过我们'],
    wish_1: ['', '我心里零下十八度，没人问过'],
    wish_2: ['', '我肚子里两百度，想吃口凉的'],
    wish_3: ['', '你们闻着香，我闻的全是烟'],
    wish_4: ['', '我一激动就尖叫，叫得嗓子冒烟'],
    wish_5: ['', '天天早上被弹起来，心都悬着'],
    wish_6: ['', '我一上班，看谁都是八个'],
    wish_7: ['', '谁拧我一下，我当场就冒火'],
    wish_8: ['', '来找我的，叮一声就走了'],
    wish_9: ['', '有一位比我们还累，从没罢过工'],
    lift_driver: ['', '他要拆我们，快收好插头'],
    not_9: ['mum_talk', '先把它们哄好，我才走得开'],
    win: ['dad_talk', '原来厨房这么热，你咋不早说'],
    win2: ['mum_talk', '我说了八年，它们都听见了'],
  },
  vain: {
    mum: {
      flowers: ['mum_talk', '给我的？八年头一回，先哄它们吧'],
      else: ['mum_talk', '别管我，先管它们，我排最后'],
    },
    after_wish_9: { mum: ['mum_talk', '它们都好了，就剩我了'] },
    dad: [
      ['dad_talk', '不是我弄坏的，我都没进过厨房'],
      ['dad_talk', '饭好了叫我'],
    ],
    before_1: {
      fridge: {
        ice: ['', '这个我肚子里有一抽屉'],
        photo: ['', '合个影就走，门都没关'],
        else: ['', '我天天冻着，想要点暖和的'],
      },
    },
    before_2: {
      oven: {
        scarf: ['', '你见过谁围着围巾进桑拿'],
        flowers: ['', '到我这儿，五分钟就成干花'],
        else: ['', '我已经够热了，来点凉的'],
      },
    },
    before_3: {
      hood: {
        flowers: ['', '花香进来，出去也是油烟味'],
        pear: ['', '先别润，烟还往里进呢'],
        else: ['', '我嗓子里全是油，挡一挡也好'],
      },
    },
    before_4: {
      kettle: {
        scarf: ['', '疼在里面，围外面没用'],
        mask: ['', '捂住了，水开了谁喊'],
        ice: ['', '一冷一热，我要裂了'],
        else: ['', '我嗓子疼，别的先不说'],
      },
    },
    before_5: {
      toaster: {
        eyes: ['', '看不见了，弹起来更吓人'],
        scarf: ['', '系脖子上，弹一下勒一下'],
        else: ['', '我胆子小，坐稳了才不蹦'],
      },
    },
    before_6: {
      blender: {
        belt: ['', '绑住了，眼前还是转'],
        pear: ['', '给我啥，我都得把它打碎'],
        else: ['', '别晃了，我晕，想把眼睛闭上'],
      },
    },
    before_7: {
      stove: {
        ice: ['', '火灭了，晚上吃凉的呀'],
        eyes: ['', '蒙着眼冒火，谁敢站边上'],
        brought: ['', '送礼都不会送，难怪我上火'],
        else: ['', '别光拧我，也送我点好看的'],
      },
    },
    before_8: {
      microwave: {
        flowers: ['', '花转三十秒就蔫了'],
        belt: ['', '别绑我，留个人就行'],
        else: ['', '我就想有人多陪我一会儿'],
      },
    },
    table: ['', '我就垫个脚，不参加罢工'],
    else: ['', '这儿不用哄，看看谁还没笑'],
  },
  steps: [
    { id: 1, tips: '拖动围巾给冰箱', says: ['', '冻了十年，总算有人心疼'] },
    { id: 2, tips: '拖动冰淇淋给烤箱', says: ['', '天天烤别人，今天我先凉快'] },
    { id: 3, tips: '拖动口罩给抽油烟机', says: ['', '全家的油烟，都是我一个人吸的'] },
    { id: 4, tips: '拖动梨给热水壶', says: ['', '天天喊水开了，嗓子都哑了'] },
    { id: 5, tips: '拖动安全带给烤面包机', says: ['', '每次弹起来，都把自己吓一跳'] },
    { id: 6, tips: '拖动眼罩给搅拌机', says: ['', '转得我都忘了自己是谁'] },
    { id: 7, tips: '拖动花给煤气灶', says: ['', '一点就着，还怪我脾气大'] },
    { id: 8, tips: '拖动全家福给微波炉', says: ['', '以前每个人只陪我三十秒'] },
    { id: 9, tips: '拖动妈妈的围裙给爸爸', says: ['mum_talk', '现在轮到我罢工了'] },
    { id: 10, trap: true, errorTips: '您已游戏失败，不能拖动螺丝刀给电器', says: ['', '不修了，兄弟们，咱们去隔壁'] },
  ],
  game: {
    kitchen: picture(backdrop('kitchen')),
    fridge: machine(1, 'fridge', { at: [-275, -70], size: 165 }, [0, 85, 80], ['icon:scarf', 0, 20, 120]),
    microwave: machine(8, 'microwave', { at: [-85, 215], size: 190 }, [-22, 0, 80, 'white'], ['photo', 62, 66, 90]),
    hood: machine(3, cookerHood, { at: [118, 200], size: 180 }, [0, -18, 90], ['faceMask', 0, -44, 110]),
    ledge: picture('wallShelf', { at: [290, -16], size: 170 }),
    rack: picture('wallShelf', { at: [-85, 152], size: 210 }),
    blender: machine(6, 'blender', { at: [290, 60], size: 130 }, [-6, 20, 70], ['eyeMask', 0, 48, 110]),
    oven: machine(
      2,
      'oven',
      { at: [75, -155], size: 180 },
      [0, -14, 90, 'white'],
      ['icon:soft-ice-cream', -78, 20, 90],
    ),
    stove: machine(7, 'stove', { at: [75, -45], size: 190 }, [0, -8, 66], ['icon:bouquet', 0, 50, 90]),
    table: picture('drawers', { stands: [-105, -240], size: 130 }),
    kettle: machine(4, 'kettle', { at: [-105, -50], size: 125 }, [8, -14, 70], ['icon:pear', -62, -26, 70]),
    toaster: machine(5, 'toaster', { at: [275, -185], size: 165 }, [0, -6, 70, 'white'], [strap, 0, -48, 132]),
    mum: figure(mum, { at: [-100, -455], scale: 0.56 }),
    dad: figure(dad, { at: [180, -455], scale: 0.56 }),
    apron: carried(undefined, { at: [-100, -320], size: [90, 110] }),
    list: onShelf({
      scarf: ['icon:scarf', '围巾'],
      ice: ['icon:soft-ice-cream', '冰淇淋'],
      mask: ['faceMask', '口罩'],
      pear: ['icon:pear', '梨'],
      belt: ['seatBelt', '安全带'],
      eyes: ['eyeMask', '眼罩'],
      flowers: ['icon:bouquet', '花'],
      photo: ['photo', '全家福'],
      driver: ['icon:screwdriver', '螺丝刀'],
    }),
  },
});
