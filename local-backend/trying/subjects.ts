import { basket } from './basket';
import { billers } from './billers';
import { business } from './business';
import { financing } from './financing';
import { home } from './home';
import { orders } from './orders';
import { services } from './services';
import { terminal } from './terminal';

export const subjects = [home, basket, orders, terminal, billers, services, business, financing];
