/** Chinese names of what the kit has, for finding it. */
import fs from 'node:fs';
import path from 'node:path';
import { ROOT } from '../paths.ts';

/** Words that names of the kit are made of: `livingRoom` is found by 客厅 and by 房间. */
const WORDS = `
xuke 许可|chengnuo 程诺|chengguo 程果|yanli 严丽|grandma 奶奶 鲍奶奶|grandpa 爷爷 程爷爷|hemanyi 何曼仪|boss 老板 郝尚良
landlady 房东 方冬梅|rider 骑手 外卖 马尚|doctor 医生 梅诗|duanan 段安|thief 小偷 贼 施守|jiahao 贾豪|teacher 老师 宋芬
zhongli 钟立|ghost 鬼 白帕|cat 猫|dog 狗|person 人|crowd 人群|child 小孩 孩子|kid 小孩|baby 婴儿|bride 新娘|groom 新郎
nurse 护士|police 警察|policeman 警察|chef 厨师|cook 厨师|waiter 服务员|farmer 农民|fisherman 渔夫 钓鱼|worker 工人
builder 工人 建筑|firefighter 消防员|pilot 飞行员|sailor 水手|pirate 海盗|astronaut 宇航员|magician 魔术师|clown 小丑
judge 法官|guard 保安|cleaner 清洁工|postman 邮递员|delivery 外卖 快递|emperor 皇帝|empress 皇后 娘娘|king 国王|general 将军
official 大臣 官员|scholar 书生|monk 和尚|immortal 神仙|swordsman 侠客|witch 女巫|fairy 仙女|angel 天使|devil 魔鬼
kitchen 厨房|kitchenette 小厨房|livingroom 客厅|room 房间|bedroom 卧室|bathroom 浴室 卫生间|washroom 澡堂 浴室|toilet 厕所 马桶
classroom 教室|school 学校|kindergarten 幼儿园|office 办公室|meeting 会议 会议室|hospital 医院|clinic 诊所|surgery 手术室|ward 病房
shop 商店 店|market 菜市场 市场|restaurant 饭店 餐厅|hotel 酒店|lobby 大堂|museum 博物馆|cinema 电影院|theatre 剧院|stage 舞台
court 法庭|prison 监狱|cell 牢房|bank 银行|library 图书馆|gym 健身房|station 车站|platform 站台|airport 机场
train 火车|bus 公交车|underground 地铁|car 汽车 车|taxi 出租车|plane 飞机|ship 轮船 船|boat 船 小船|sedan 轿子|carriage 马车 车厢
street 街 街道|lane 巷子 胡同|road 路 马路|bridge 桥|courtyard 院子|yard 院子|garden 花园|park 公园|playground 操场|sport 操场 体育
farm 农场|field 田 田野|fields 田 田野|village 村子 村|countryhall 堂屋|mountain 山|hill 山 山坡|hills 山|cave 山洞|forest 森林
beach 海滩 沙滩|sea 海 大海|lake 湖|river 河|pond 池塘|pool 游泳池|waterside 水边 河边|pier 码头|lighthouse 灯塔|desert 沙漠
sky 天空|space 太空|roof 屋顶|rooftop 天台 屋顶|balcony 阳台|stairs 楼梯|stairwell 楼道|landing 楼道|corridor 走廊|lift 电梯
attic 阁楼|cellar 地窖|palace 皇宫 宫殿|temple 庙|throne 龙椅 王座|heavens 天宫|igloo 冰屋|hut 小屋|tent 帐篷|house 房子
facade 楼 外墙|facades 楼|gate 大门 门|gates 大门|door 门|doors 门|doorbell 门铃|window 窗 窗户|sill 窗台|curtain 窗帘|wall 墙|fence 栅栏 篱笆
sofa 沙发|couch 沙发|armchair 单人沙发 扶手椅|chair 椅子 椅|stool 凳子 板凳|bench 长椅 长凳|seat 座位|table 桌子 桌|desk 书桌 课桌 桌子|counter 柜台
bed 床|bunk 上下铺|bunks 上下铺|cradle 摇篮|pillow 枕头|quilt 被子|blanket 毯子|mat 垫子 席子|rug 地毯|cushion 靠垫
wardrobe 衣柜|cabinet 柜子|locker 储物柜|lockers 储物柜|drawer 抽屉|shelf 架子 货架|shelves 架子 货架|bookshelf 书架|rack 架子|fridge 冰箱
stove 灶 炉子|washing 洗衣机|basin 盆 脸盆|washbasin 洗手池|sink 水槽|tub 木桶 浴桶|bathtub 浴缸|shower 淋浴|tap 水龙头|mirror 镜子
lamp 灯|lamps 灯|lantern 灯笼|chandelier 吊灯|bulb 灯泡|candle 蜡烛|fan 风扇 扇子|conditioner 空调|television 电视|monitor 显示器 电脑|screen 屏幕|phone 手机 电话
clock 钟|calendar 日历|picture 画|photo 照片|poster 海报|board 木板 牌子|blackboard 黑板|whiteboard 白板|sign 牌子|signpost 路牌|banner 横幅|couplets 对联
paper 纸|note 纸条 便条|notice 告示|letter 信|card 卡片|book 书|books 书|certificate 奖状 证书|medal 奖牌|money 钱|coin 硬币|banknote 钞票|ingot 元宝|gift 礼物
box 箱子 盒子|boxes 箱子|carton 纸箱|bag 包 袋子|backpack 书包 背包|luggage 行李|suitcase 行李箱|trolley 推车|basket 篮子|bottle 瓶子|glass 杯子 玻璃杯|pot 锅 壶
teapot 茶壶|thermos 保温杯 暖壶|vase 花瓶|bowl 碗|plate 盘子|ladle 勺子|steamer 蒸笼|steamers 蒸笼|wok 炒锅|knife 刀|hammer 锤子|saw 锯子|ladder 梯子|rope 绳子|cage 笼子|handcuffs 手铐|key 钥匙
food 吃的 食物|rice 米饭|noodles 面条 面|tofu 豆腐|durian 榴莲|persimmon 柿子|cake 蛋糕|tea 茶|coffee 咖啡|wine 酒|tree 树|willow 柳树|bamboo 竹子|lotus 荷花|flower 花|sunflower 向日葵|grass 草|bush 灌木
cloud 云|rain 雨 下雨|snow 雪 下雪|wind 风|storm 暴风雨|thunder 打雷 雷|sun 太阳|moon 月亮|moonlight 月光|fire 火|smoke 烟|steam 蒸汽|water 水|bubbles 泡泡|dust 灰尘
dress 裙子 连衣裙|skirt 裙子|shirt 衬衫|suit 西装|coat 大衣 外套|robe 袍子|hanfu 汉服|qipao 旗袍|pyjamas 睡衣|apron 围裙|towel 毛巾|scarf 围巾|gloves 手套|hat 帽子|cap 帽子|crown 皇冠 王冠
helmet 头盔|wig 假发|glasses 眼镜|sunglasses 墨镜|mask 口罩 面具|moustache 胡子 八字胡|beard 胡子|veil 头纱|necklace 项链|slippers 拖鞋|wellingtons 雨靴|umbrella 伞 雨伞
happy 开心 高兴|sad 难过 伤心|angry 生气|shock 吃惊 惊讶|scared 害怕|shy 害羞|smug 得意|sleep 睡觉|cry 哭|laugh 笑|sob 大哭|doubt 怀疑|tired 累|sick 生病
sit 坐|stand 站|kneel 跪|run 跑|jump 跳|dance 跳舞|wave 挥手 招手|point 指|hug 抱|cheer 欢呼|crossed 抱胸|hips 叉腰|think 想|carry 搬|lying 躺|row 划船 排队|swim 游泳
knock 敲门|bang 砰|applause 鼓掌|scream 尖叫|sneeze 打喷嚏|snore 打呼噜|burp 打嗝|cough 咳嗽|kiss 亲 吻|splash 水花|bell 铃 铃铛|gong 锣|drumroll 鼓|suona 唢呐|siren 警笛|whistle 口哨 哨子
`;

/**
 * Filled by the first call of `chineseOf` and kept as long as the process runs, so a later edit of
 * the icon file is not seen until the next start.
 */
let names: Map<string, string> | undefined;

/**
 * Merges both sources into one map from a name to its Chinese words, joined by spaces. A missing
 * icon file throws here; `names` then stays unset, and the next lookup tries again.
 */
function read(): Map<string, string> {
  const icons = fs.readFileSync(path.join(ROOT, 'scripts/find/icons-zh.txt'), 'utf8').split('\n');
  // Only the icon file may hold `#` lines. WORDS is cut at line ends as well as at bars, because
  // the last entry of a line has no bar after it; the empty pieces this leaves are skipped below.
  // Icon rows come first, so their words lead where both sources have a name.
  const rows = [...icons.filter((row) => row && !row.startsWith('#')), ...WORDS.split(/[\n|]/)];
  const read = new Map<string, string>();
  for (const row of rows) {
    // 'grandma 奶奶 鲍奶奶' gives the name 'grandma' and two Chinese words.
    const [name = '', ...chinese] = row.trim().split(' ');
    // A name that comes up again adds its words to the earlier ones instead of replacing them. The
    // filter drops the undefined of a first occurrence.
    if (name) read.set(name, [read.get(name), ...chinese].filter(Boolean).join(' '));
  }
  return read;
}

/** The Chinese names of an icon or of something that the kit draws, by its name there; one that has none is called by its parts. */
export function chineseOf(name: string): string {
  names ??= read();
  // The set's prefix is left out, so `prop('fluent:teddy-bear')` is looked up as 'teddy-bear',
  // just like the same name without a prefix.
  const icon = /^prop\('(?:\w+:)?([^']+)'\)$/.exec(name)?.[1];
  // An icon is looked up whole and with its case as it stands; it never falls back to its parts.
  if (icon) return names.get(icon) ?? '';
  // `place('livingRoom')` becomes 'place', 'living', 'Room' and an empty string after the closing
  // signs.
  const parts = name.replace(/([a-z])([A-Z])/g, '$1 $2').split(/[^A-Za-z]+/);
  // Neighbours are joined too, since WORDS has compounds as one key: 'living' and 'Room' give
  // 'livingRoom', which finds 客厅, while 'Room' alone finds 房间. The last part is joined with
  // nothing and so occurs twice, which may repeat its words in the answer.
  const words = [...parts, ...parts.map((part, i) => part + (parts[i + 1] ?? ''))];
  // Keys in WORDS are in lower case, hence the conversion. Words without an entry, the empty one
  // included, add nothing; if none is known the answer is an empty string.
  return words.flatMap((word) => names?.get(word.toLowerCase()) ?? []).join(' ');
}
