import { defineCompanyDetail } from './companyDetail';

/** The opened account of the smart-kitchen tenant, whose screens are its own. */
export const smartKitchen = defineCompanyDetail('smartKitchen');
