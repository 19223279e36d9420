// A spirit out of a teapot grants six wishes, and each flickers past faster than the last. The first month is free.

import { person } from '../../../art/index.ts';
import { backdrop, button, component, figure, fitted, group, picture, words } from '../../../workshop/kit/index.ts';
import type { Items } from '../../common/scene.ts';
import { chapter } from '../eventScene/chapters.scene.ts';
import { eventScene } from '../eventScene/eventScene.scene.ts';

const hidden = true;
const floats = [component('NodeAnimation', { motion: 'float', size: 14, seconds: 3 })];

/**
 * Lifting, wrestling and walking: in each she would be the champion. Whatever she is by then takes on the colours of wish four.
 */
const SNOW = '#fff4ee';
const SOOT = '#5f5866';
const CURRY = '#edbb45';
const nightwear = { wear: 'pyjamas', color: 'grey', hidden } as const;

const girl = person('woman', {
  hair: 'bun',
  hairColor: 'brown',
  wears: 'pyjamas',
  color: 'grey',
  mood: 'shocked',
  slots: {
    ti: { body: 'normal' },
    ti0: { body: 'muscular', hidden },
    ti1: { body: 'stout', hidden },
    ti2: { body: 'slim', hidden },
    se00: { body: 'muscular', skin: SNOW, hidden },
    se01: { body: 'muscular', skin: SOOT, hidden },
    se02: { body: 'muscular', skin: CURRY, hidden },
    se10: { body: 'stout', skin: SNOW, hidden },
    se11: { body: 'stout', skin: SOOT, hidden },
    se12: { body: 'stout', skin: CURRY, hidden },
    se20: { body: 'slim', skin: SNOW, hidden },
    se21: { body: 'slim', skin: SOOT, hidden },
    se22: { body: 'slim', skin: CURRY, hidden },
    yi0: { ...nightwear, build: 'muscular' },
    yi1: { ...nightwear, build: 'stout' },
    yi2: { wear: 'evening', color: 'purple', build: 'slim', hidden },
    lian0: { face: 'disgusted', hidden },
    lian1: { face: 'dizzy', hidden },
    lian2: { face: 'happy', lips: '#e8455f', iris: '#3f9b8c', hidden },
    lian3: { face: 'worried', lips: '#e8455f', iris: '#3f9b8c', hidden },
    lian4: { face: 'shocked', lips: '#e8455f', iris: '#3f9b8c', hidden },
    xue: { icon: 'snowflake', at: 'chest', size: 70, hidden },
    fa0: { hair: 'messy', color: 'green', hidden },
    fa1: { hair: 'long', color: 'black', hidden },
    fa2: { hair: 'curly', color: 'pink', hidden },
  },
  acts: {
    at_10002: { motion: 'clap', mood: 'joy' },
    at_ask1: { motion: 'pray', mood: 'love' },
    at_ask2: { motion: 'pray', mood: 'love' },
    at_ask3: { motion: 'pray', mood: 'happy' },
    turns: 'idle',
    at_6: { motion: 'happy', mood: 'joy' },
    at_win: 'happy',
    at_win3: { motion: 'pray', shows: ['lian3'] },
    at_win4: { motion: 'still', shows: ['lian4'] },
    at_lose: { motion: 'shake', mood: 'cry' },
  },
});
const genie = person('man', {
  skin: 'blue',
  wears: 'suit',
  color: 'purple',
  hair: 'topknot',
  hairColor: 'black',
  mood: 'smug',
  slots: { hu: { look: 'moustache', color: 'black' } },
  acts: {
    at_10002: { motion: 'bow', mood: 'happy' },
    at_win2: { motion: 'give', mood: 'wink' },
    at_lose2: { motion: 'no', mood: 'wink' },
  },
});

/** Three homes, or three treasures, of which one is seen at a time. */
const home = (hidden: boolean, more: Items, ...[place, time]: Parameters<typeof backdrop>) =>
  group({ bg: picture(backdrop(place, time)), ...more }, { hidden });
const treasure = (what: Parameters<typeof picture>[0], hidden: boolean) =>
  picture(what, { size: fitted(what, 140), hidden });

const wish = (id: number, tips: string, says: string) => ({
  id,
  tips,
  errorTips: '您已操作失误，请重新开始游戏',
  says: ['nv_talk', says] as const,
});

export default eventScene({
  id: 26793,
  name: '六个愿望要快',
  title: '愿望对了，就点实现',
  loses: { at: 'end' },
  levelType: '动脑',
  view: { at: [0, -100], width: 740 },
  bubbles: {
    nv_talk: { at: [-170, 95] },
    shen_talk: { at: [250, 110], who: 'shenxian', tail: 'right', mood: 'smug' },
  },
  lines: {
    '10001': ['nv_talk', '泡个茶，咋泡出个神仙'],
    '10002': ['shen_talk', '神灯在维修，六个愿望照送'],
    ask1: ['nv_talk', '我要冠军身材，能穿晚礼服的'],
    ask2: ['nv_talk', '我想要女神那样的黑长直'],
    ask3: ['nv_talk', '大眼睛高鼻梁，樱桃得分两口吃'],
    ask4: ['nv_talk', '皮肤要白，躺雪地里找不着我'],
    ask5: ['nv_talk', '我要金的大房子，得有人喊娘娘'],
    ask6: ['nv_talk', '我想要花不完的钱'],
    ask6_2: ['shen_talk', '钱最滑头，你得先按住它'],
    held: ['shen_talk', '按老实了，快点实现'],
    spoilt: ['shen_talk', '许歪一个，这一单退不了'],
    bad1: ['nv_talk', '也是冠军，可我没报名呀'],
    bad2: ['nv_talk', '女神也有这一天呀'],
    bad3: ['nv_talk', '这张脸，自拍都对不上焦'],
    bad4: ['nv_talk', '带个白字，就算我白了'],
    bad5: ['nv_talk', '带个金字，就想骗我住进去'],
    bad6: ['nv_talk', '这个能花吗'],
    win: ['nv_talk', '这就是我梦里的日子'],
    win2: ['shen_talk', '免费一个月，下月自动续费'],
    win3: ['nv_talk', '那我许愿，取消续费'],
    win4: ['shen_talk', '您的六个愿望，用完了'],
    lose: ['nv_talk', '愿望走样了'],
    lose2: ['shen_talk', '您亲手点的，不退不换'],
  },
  vain: {
    after_held: { shenxian: 'held', nv: 'held' },
    after_ask6: { shenxian: 'ask6_2', nv: 'ask6_2' },
    shenxian: ['shen_talk', '别点我，点下面的实现'],
    nv: ['nv_talk', '等对的出来，再点实现'],
  },
  steps: chapter(1, [
    wish(1, '在小美的身体变得好看时点击“实现”按钮。', '走两步，地板都给我打光'),
    wish(2, '在小美的发型变成黑长直时点击“实现”按钮。', '真顺，风都不敢乱吹'),
    wish(3, '在小美的五官变好看时点击“实现”按钮。', '手机解锁都说查无此人'),
    wish(4, '在小美的皮肤变白时点击“实现”按钮。', '白得发亮，晚上不用开灯'),
    wish(5, '在场景变得金碧辉煌时点击“实现”按钮。', '房子真大，上厕所得打车'),
    wish(6, '长按地面的财宝，再|点击“实现”按钮。', '奶茶终于能加两份料了'),
  ]),
  game: {
    home: picture(backdrop('room', 'evening')),
    step5: group(
      {
        jin: home(false, {}, 'palace', 'festive'),
        dong: home(
          true,
          {
            kuang: picture('ingot', { at: [10, -250], size: 190 }),
            kuang2: picture('ingot', { at: [90, -330], size: 150 }),
          },
          'cave',
        ),
        lao: home(true, { pai: picture('icon:sports-medal', { at: [30, 120], size: 200 }) }, 'prison'),
      },
      { hidden },
    ),
    hu: picture('icon:teapot', { at: [255, -480], size: 150 }),
    shenxian: figure(genie, { at: [255, -400], scale: 0.86, has: floats }),
    nv: figure(girl, { at: [-190, -440], scale: 0.98 }),
    longClick6: group(
      {
        step6: group({
          bao: treasure('icon:money-bag', false),
          shi: treasure('icon:rock', true),
          yu: treasure('icon:fish-cake-with-swirl', true),
        }),
        click: group({}),
      },
      { at: [-240, -560], size: [170, 160], hidden },
    ),
    btnClick: group(
      {
        anniu: button('实现', [270, 120], {}, { letters: 52 }),
        click: group({}),
        kanban: words('', { letters: 34, color: '#ffffff', rim: '#4a3558' }, { at: [0, 88], size: [300, 44] }),
      },
      { at: [20, -585], size: [270, 120], hidden },
    ),
  },
});
