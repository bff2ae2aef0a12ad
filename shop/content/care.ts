/** How to reach customer care. The numbers and addresses are made up. */
export const careDetails = {
  support_contact_one: '+918045671234',
  support_contact_two: '+918045675678',
  countryBasedContacts: {
    '91': '+918045671234',
    '971': '+97145551234',
    '44': '+442079460123',
    '1': '+12125550123',
  },
  operation_time: 'every day from 7 in the morning to 11 at night',
  support_email: 'care@example.com',
  support_email_pr: 'press@example.com',
  support_email_sale: 'business@example.com',
  del_office_address: 'Velora Gifts, 3rd Floor, Udyog Vihar Phase IV, Gurugram 122015, Haryana',
  del_map: 'https://www.openstreetmap.org/?mlat=28.4960&mlon=77.0590#map=16/28.4960/77.0590',
  hyd_office: 'Velora Technology Centre, Gachibowli, Hyderabad 500032, Telangana',
  hyd_map: 'https://www.openstreetmap.org/?mlat=17.4401&mlon=78.3489#map=16/17.4401/78.3489',
};
