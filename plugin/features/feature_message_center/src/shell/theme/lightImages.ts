export { default as Delete } from '../../../messageassets/images/light/delete.png';
export { default as NavBack } from '../../../messageassets/images/light/nav_back.png';
export { default as NoNetwork } from '../../../messageassets/images/light/no_network.png';
export { default as NoProduct } from '../../../messageassets/images/light/no_product.png';
export { default as PromotionMessage } from '../../../messageassets/images/light/promotion_message.png';
export { default as Settings } from '../../../messageassets/images/light/settings.png';
export { default as ShareMessage } from '../../../messageassets/images/light/share_message.png';
export { default as SystemMessage } from '../../../messageassets/images/light/system_message.png';
