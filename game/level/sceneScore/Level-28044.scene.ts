// A boy sits at his computer all day, and his grandparents take what he says about it literally. In the end nothing works any
// more, and he comes down: they had understood every word. Nobody is made over here but a whole yard, which fills with what the grandson is said to want.

import { line, group as moved, shape } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { standee } from '../../../workshop/kit/crowd.ts';
import { backdrop, component, figure, group, picture, window } from '../../../workshop/kit/index.ts';
import { ground } from '../../../workshop/kit/interface.ts';
import { makeOverScene, together } from './makeOver.scene.ts';

const hidden = true;
const grandpa = person('oldMan', {
  slots: { ji: { icon: 'mobile-phone', at: 'handRight', size: 64 } },
  acts: {
    animation: { motion: 'idle', mood: 'neutral' },
    hao: { motion: 'thumbsUp', mood: 'joy' },
    huai: { motion: 'think', mood: 'worried' },
    ku: { motion: 'cry', mood: 'cry' },
    xiao: { motion: 'clap', mood: 'joy' },
    wan: { motion: 'phone', mood: 'wink' },
    shui: { motion: 'sleep', mood: 'asleep' },
  },
});
const grandma = person('oldWoman', {
  acts: {
    animation: { motion: 'idle', mood: 'neutral' },
    hao: { motion: 'clap', mood: 'wink' },
    huai: { motion: 'no', mood: 'worried' },
    ku: { motion: 'cry', mood: 'cry' },
    xiao: { motion: 'handsOnHips', mood: 'smug' },
  },
});
const boy = person('boy', {
  slots: { erji: { look: 'headphones' } },
  acts: {
    animation: { motion: 'idle', mood: 'bored' },
    hao: { motion: 'lookAround', mood: 'shocked' },
    lai: { motion: 'wave', mood: 'happy', hides: ['erji'] },
    ting: { motion: 'lookAround', mood: 'shocked', hides: ['erji'] },
  },
});

const poison = drawing(
  () => drawProp('medicineBottle').svg() + moved('translate(0 -8) scale(0.4)', drawProp('icon:rat').svg()),
  () => drawProp('medicineBottle').box(),
);

/** What they knit. */
const net = drawing(
  () =>
    [0, 1, 2, 3, 4, 5, 6]
      .map(i => line(`${i * 50},0 ${i * 50},300`, '#ff6f91', 9) + line(`0,${i * 50} 300,${i * 50}`, '#ff6f91', 9))
      .join(''),
  () => ({ x: -5, y: -5, width: 310, height: 310 }),
);

/** It has come down. */
const roof = drawing(
  () => shape('-180,75,0 -120,-75,0 120,-75,0 180,75,0', '#b9593f') + line('-150,0 150,0', '#8f3f2a', 8),
  () => ({ x: -180, y: -75, width: 360, height: 150 }),
);
const TUB = { stands: [190, -400], size: 330 } as const;

export default makeOverScene({
  id: 28044,
  name: '老两口的心愿',
  title: '帮老两口听懂孙子',
  TimerNum: 150,
  levelType: '动脑',
  who: 'laotou',
  speaks: 'laotou_talk',
  view: { at: [0, -10], width: 740 },
  bubbles: {
    laotou_talk: { at: [-235, 118] },
    nv_talk: { at: [-70, 100] },
    sun_talk: { at: [195, 230], who: ['sunzi1', 'sunzi'], tail: 'right' },
  },
  vain: {
    sunzi1: ['sun_talk', '别敲，我在打团'],
    sunzi: ['sun_talk', '等会，这局快完了'],
    laotou: {
      brought: ['laotou_talk', '给我没用，得照他说的办'],
      else: ['laotou_talk', '这是老年机，别看屏幕'],
    },
    laoshu: { brought: ['laotou_talk', '光治鼠标不行，还有垃圾呢'] },
    laji: { saoba: ['laotou_talk', '光扫垃圾不行，还有鼠标呢'] },
  },
  sounds: { bgm: { music: 'playful' } },
  lines: {
    '10001': ['laotou_talk', '孙子天天在楼上，就是不下来'],
    '10002': ['nv_talk', '他说啥咱照着做，总没错'],
    win: ['sun_talk', '电脑开不了了，我陪你们吧'],
    win2: ['nv_talk', '装听不懂，可累死我了'],
    win3: ['laotou_talk', '小声点，我号比他还高两级'],
    lose: ['sun_talk', '奶奶，饭放门口就行'],
    lose2: ['laotou_talk', '这句也听不懂，放哪个门口'],
  },
  steps: [
    {
      asks: ['laotou_talk', '他喊没网了，脸拉得老长'],
      cards: {
        maoxianzhen: ['毛线针', 'knittingNeedles', '织了八米，够他上一礼拜的网'],
        jiandao: ['剪刀', 'icon:scissors', '网还没有呢，你先剪上了'],
        shuiguan: ['水管', 'pipe', '这是上水，不是上网'],
      },
    },
    {
      asks: ['nv_talk', '他说他要冲浪，浴缸还干着呢'],
      cards: {
        shuiguan2: ['水管', 'pipe', ['nv_talk', '开到最大，浪来了，鱼没来']],
        wajueji: ['挖掘机', 'excavator', ['nv_talk', '挖着挖着，挖到隔壁炕头了']],
        lajitong: ['垃圾桶', 'bin', ['nv_talk', '坐桶里漂，像被倒掉的']],
      },
    },
    {
      asks: ['laotou_talk', '他说这剧催泪，我眼花，看啥都不哭'],
      cards: {
        yangcong: ['洋葱', 'icon:onion', '好看，就是有点辣眼睛'],
        xiaoshuo: ['爱情小说', drawProp('magazine', { color: 'pink' }), '字太小，还没哭先睡着了'],
        longjuanfeng: ['龙卷风', 'icon:tornado', '泪是下来了，房顶也下来了'],
      },
    },
    {
      asks: ['nv_talk', '他说他又被种草了，咱帮他一把'],
      cards: {
        chutou: ['锄头', 'hoe', ['nv_talk', '种了两亩，等他来收']],
        huojian: ['火箭', 'icon:rocket', ['nv_talk', '草没种上，地先上天了']],
        menpiao: ['网红景点门票', 'icon:admission-tickets', ['nv_talk', '排队四小时，看的是别人的草']],
      },
    },
    {
      asks: ['laotou_talk', '他说电脑要清垃圾，鼠标也不听话'],
      tips: '拖动扫把到老鼠药，|选“老鼠药+扫把”',
      cards: {
        saoba: ['扫把', 'icon:broom', '垃圾扫了，那只鼠标还在呢'],
        laoshuyao: ['老鼠药', poison, '鼠标是老实了，垃圾还在呢'],
        chanzi: ['铲子', 'shovel', '一铲子下去，键盘会飞了'],
      },
      of: ['saoba', 'laoshuyao'],
      made: {
        laoshuyao_saoba: ['老鼠药+扫把', together(poison, 'icon:broom'), '垃圾扫了，鼠标也搬走了'],
      },
    },
  ],
  cues: {
    ask: { laotou: 'animation', nv: 'animation' },
    right: { laotou: 'hao', nv: 'hao' },
    wrong: { laotou: 'huai', nv: 'huai' },
    maoxianzhen: { wang: true },
    jiandao: { jian: true },
    shuiguan: { guan: true },
    shuiguan2: { shui: true, lang: true },
    wajueji: { dong: true },
    lajitong: { shui: true, piao: true, laotou: false },
    scene3: { laotou: true },
    yangcong: { laotou: 'ku', nv: 'ku' },
    xiaoshuo: { laotou: 'shui' },
    longjuanfeng: { laotou: 'ku', nv: 'ku', ding: true },
    chutou: { cao: true },
    huojian: { tian: true },
    menpiao: { bieren: true },
    saoba: { laji: false },
    chanzi: { jianpan: true },
    laoshuyao_saoba: { laji: false, yan: true, sunzi: 'hao', laoshu: { x: -620 } },
    win: { sunzi: 'lai' },
    win2: { nv: 'xiao', laotou: 'xiao' },
    win3: { laotou: 'wan', sunzi: 'ting' },
    lose: { scene5: false, scene1: true, wang: false },
    lose2: { laotou: 'huai', nv: 'huai' },
  },
  game: {
    scene1: group({
      village: picture(backdrop('village')),
      fangzi: group(
        {
          qiang: picture(ground('#f2d7ae', { size: [330, 560] }).art!, { at: [0, 0], size: [330, 560] }),
          yan1: picture(ground('#b9593f', { size: [390, 46] }).art!, { at: [0, 296], size: [390, 46] }),
          menkou: picture('door', { stands: [60, -280], size: 130 }),
        },
        { at: [225, -90] },
      ),
      chuangkou_hua: window(
        [200, 210],
        {
          li: picture(ground('#8fc5ea', { size: [200, 210] }).art!, { size: [200, 210] }),
          sunzi1: figure(boy, { at: [26, -268], scale: 0.84 }),
          diannao1: picture('laptop', { at: [-52, -78], size: 110 }),
        },
        { at: [195, 100] },
      ),
      wang: picture(net, { at: [195, 100], size: 260, hidden }),
      jian: picture('icon:scissors', { at: [120, 10], size: 110, hidden }),
      guan: picture('pipe', { at: [195, 0], size: 190, hidden }),
    }),
    scene2: group(
      {
        yushi: picture(backdrop('bathroom')),
        dong: group(
          {
            ku: picture('icon:hole', { at: [190, 80], size: 310 }),
            lin: picture('icon:person-in-bed', { at: [190, 62], size: 150 }),
          },
          { hidden },
        ),
        gang: picture(drawProp('bathtub', { full: false }), TUB),
        shui: picture(drawProp('bathtub', { bubbles: false }), { ...TUB, hidden }),
        piao: group(
          {
            ren: window(
              [150, 150],
              { ta: picture(standee(grandpa, 0.6), { at: [0, -250], anchor: [0.5, 0] }) },
              { at: [190, -110] },
            ),
            tong: picture(drawProp('bin', { open: 1 }), { stands: [190, -272], size: 110 }),
          },
          { hidden },
        ),
        lang: picture('splash', {
          stands: [190, -290],
          size: 220,
          hidden,
          has: [component('NodeAnimation', { motion: 'beat', size: 8, seconds: 0.9 })],
        }),
      },
      { hidden },
    ),
    scene3: group(
      {
        keting: picture(backdrop('livingRoom')),
        dianshigui: picture('cupboard', { stands: [200, -390], size: 250 }),
        dianshi: picture('television', { at: [200, -120], size: 280 }),
        xin: picture('icon:broken-heart', { at: [200, -95], size: 110 }),
        ding: group(
          {
            feng: picture('icon:tornado', { at: [210, 210], size: 190 }),
            wa: picture(roof, { at: [190, -250], size: [360, 150], angle: -12 }),
          },
          { hidden },
        ),
      },
      { hidden },
    ),
    scene4: group(
      {
        di: picture(backdrop('meadow')),
        cao: group(
          {
            cao1: picture('grass', { stands: [90, -400], size: 170 }),
            cao2: picture('grass', { stands: [200, -425], size: 190 }),
            cao3: picture('grass', { stands: [310, -400], size: 170 }),
          },
          { hidden },
        ),
        tian: group(
          {
            keng: picture('icon:hole', { at: [200, -380], size: 230 }),
            ni: picture('soil', { at: [200, 200], size: 210 }),
            cao4: picture('grass', { at: [200, 270], size: 110 }),
            jian2: picture('icon:rocket', { at: [200, 80], size: 150, angle: 45 }),
          },
          { hidden },
        ),
        bieren: group(
          {
            cao5: picture('grass', { stands: [130, -360], size: 150 }),
            cao6: picture('grass', { stands: [260, -360], size: 150 }),
            lan: picture('fence', { stands: [200, -400], size: 340 }),
          },
          { hidden },
        ),
      },
      { hidden },
    ),
    scene5: group(
      {
        woshi: picture(backdrop('room')),
        laji: group({
          zhi1: picture('snackBag', { at: [8, -392], size: 76, angle: 70 }),
          zhi2: picture('icon:takeout-box', { at: [54, -284], size: 64 }),
          zhi3: picture('icon:banana', { at: [332, -382], size: 70 }),
        }),
        sunzi: figure(boy, { at: [255, -395], scale: 1 }),
        zhuo: picture('table', { stands: [130, -420], size: 200 }),
        diannao: picture('laptop', { at: [130, -274], size: 130 }),
        yan: picture('smoke', { at: [130, -195], size: 170, hidden }),
        jianpan: picture('icon:keyboard', { at: [120, 40], size: 150, angle: 24, hidden }),
        laoshu: group(
          { xiangzi: picture('suitcase', { at: [62, 0], size: 76 }), shu: picture('icon:rat', { size: 110 }) },
          { at: [130, -400] },
        ),
      },
      { hidden },
    ),
    laotou: figure(grandpa, { at: [-255, -395], scale: 1.02 }),
    nv: figure(grandma, { at: [-75, -400], scale: 0.98 }),
  },
});
