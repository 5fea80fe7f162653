import { findHomeValue } from '../members/homeValues';
import type { Address } from '../members/wealth';
import { ok } from '../router';
import { memberRoutes } from './guards';
