/** Cities that the shop delivers to; in `places` a line has pincode, latitude, longitude and area. */
export const indianCities = [
  {
    name: 'New Delhi',
    state: 'Delhi',
    places: `
110001 28.633 77.220 Connaught Place
110002 28.635 77.247 Darya Ganj
110003 28.592 77.232 Lodi Road
110005 28.656 77.187 Karol Bagh
110006 28.661 77.235 Chandni Chowk
110007 28.679 77.192 Delhi University
110008 28.648 77.164 Patel Nagar
110009 28.711 77.203 Model Town
110010 28.593 77.122 Delhi Cantonment
110014 28.579 77.258 Jangpura
110016 28.547 77.200 Hauz Khas
110017 28.528 77.209 Malviya Nagar
110018 28.644 77.087 Vikas Puri
110019 28.535 77.260 Kalkaji
110020 28.539 77.275 Okhla Phase I
110021 28.588 77.186 Chanakya Puri
110022 28.564 77.174 R K Puram
110023 28.575 77.199 Sarojini Nagar
110024 28.568 77.242 Lajpat Nagar
110025 28.562 77.286 New Friends Colony
110026 28.668 77.137 Punjabi Bagh
110027 28.646 77.117 Rajouri Garden
110028 28.632 77.139 Naraina
110029 28.565 77.200 Safdarjung Enclave
110030 28.496 77.166 Mehrauli
110032 28.687 77.292 Shahdara
110034 28.693 77.135 Pitampura
110045 28.597 77.083 Palam Village
110048 28.548 77.238 Greater Kailash
110051 28.657 77.282 Krishna Nagar
110052 28.689 77.175 Ashok Vihar
110057 28.562 77.156 Vasant Vihar
110058 28.622 77.088 Janakpuri
110063 28.670 77.107 Paschim Vihar
110065 28.568 77.262 East Of Kailash
110070 28.512 77.137 Vasant Kunj
110075 28.590 77.044 Dwarka Sector 6
110076 28.532 77.296 Sarita Vihar
110085 28.715 77.109 Rohini Sector 7
110091 28.608 77.305 Mayur Vihar Phase I
110092 28.636 77.292 Laxmi Nagar`,
  },
  {
    name: 'Gurugram',
    state: 'Haryana',
    places: `
122001 28.455 77.022 Gurugram
122002 28.475 77.105 DLF Phase I
122003 28.442 77.065 Sector 45
122011 28.426 77.098 Sector 56
122015 28.496 77.059 Palam Road
122016 28.508 77.075 Industrial Complex Dundahera
122018 28.418 77.051 South City II
122051 28.348 76.924 Manesar
122101 28.364 77.022 Badshahpur
122506 28.433 76.791 Farrukhnagar`,
  },
  {
    name: 'Noida',
    state: 'Uttar Pradesh',
    places: `
201301 28.582 77.327 Noida
201303 28.561 77.350 Noida Sector 30
201304 28.516 77.397 Maharishi Nagar
201305 28.532 77.407 NSEZ
201307 28.588 77.384 Noida Sector 34
201309 28.620 77.361 Noida Sector 62
201310 28.455 77.505 Alpha Greater Noida`,
  },
  {
    name: 'Ghaziabad',
    state: 'Uttar Pradesh',
    places: `
201001 28.664 77.439 Ghaziabad
201002 28.681 77.459 Kavi Nagar
201005 28.680 77.344 Sahibabad
201007 28.677 77.387 Mohan Nagar
201012 28.651 77.353 Vasundhara
201014 28.644 77.373 Indirapuram
201017 28.704 77.433 Raj Nagar Extension
201019 28.643 77.344 Vaishali
201204 28.850 77.550 Modinagar`,
  },
  {
    name: 'Mumbai',
    state: 'Maharashtra',
    places: `
400001 18.939 72.836 Mumbai GPO
400002 18.948 72.826 Kalbadevi
400003 18.953 72.835 Mandvi
400004 18.958 72.821 Girgaon
400005 18.910 72.820 Colaba
400006 18.954 72.800 Malabar Hill
400007 18.962 72.813 Grant Road
400008 18.967 72.829 Mumbai Central
400010 18.970 72.846 Mazgaon
400011 18.981 72.827 Jacob Circle
400012 19.000 72.840 Parel
400014 19.015 72.845 Dadar
400015 18.996 72.853 Sewri
400016 19.039 72.842 Mahim
400017 19.046 72.854 Dharavi
400018 18.999 72.817 Worli
400019 19.027 72.855 Matunga
400022 19.043 72.864 Sion
400025 19.016 72.829 Prabhadevi
400026 18.971 72.809 Cumballa Hill
400029 19.080 72.868 Santacruz East
400037 19.026 72.870 Antop Hill
400049 19.105 72.827 Juhu
400050 19.055 72.830 Bandra West
400051 19.060 72.855 Bandra East
400052 19.072 72.834 Khar Colony
400053 19.112 72.861 Andheri
400054 19.082 72.834 Santacruz West
400055 19.080 72.847 Santacruz P&T Colony
400056 19.104 72.840 Vile Parle West
400058 19.123 72.830 Andheri West
400059 19.112 72.879 JB Nagar
400060 19.137 72.858 Jogeshwari East
400061 19.143 72.805 Versova
400063 19.165 72.853 Goregaon East
400064 19.187 72.841 Malad
400066 19.231 72.864 Borivali East
400067 19.207 72.835 Kandivali West
400068 19.259 72.834 Dahisar
400069 19.118 72.874 Andheri East
400070 19.074 72.880 Kurla
400071 19.052 72.901 Chembur
400075 19.080 72.917 Pant Nagar
400076 19.124 72.909 Powai
400077 19.078 72.906 Rajawadi
400078 19.157 72.933 Bhandup West
400079 19.103 72.925 Vikhroli
400080 19.172 72.948 Mulund West
400081 19.166 72.965 Mulund East
400086 19.089 72.908 Ghatkopar West
400091 19.234 72.840 Borivali
400092 19.233 72.798 Borivali West
400097 19.184 72.858 Malad East
400101 19.206 72.866 Kandivali East
400102 19.142 72.834 Jogeshwari West
400104 19.163 72.839 Goregaon West`,
  },
  {
    name: 'Thane',
    state: 'Maharashtra',
    places: `
400601 19.201 72.979 Thane
400603 19.183 72.978 Thane East
400606 19.211 72.961 Jekegram
400607 19.239 72.987 Sandozbaugh
400610 19.231 72.952 Apna Bazar`,
  },
  {
    name: 'Navi Mumbai',
    state: 'Maharashtra',
    places: `
400614 19.028 73.038 CBD Belapur
400703 19.079 72.999 Vashi
400706 19.034 73.011 Nerul
400708 19.160 72.999 Airoli
400709 19.100 73.002 Kopar Khairne`,
  },
  {
    name: 'Pune',
    state: 'Maharashtra',
    places: `
411001 18.530 73.876 Pune
411002 18.512 73.861 Pune City
411003 18.564 73.852 Khadki
411004 18.516 73.835 Deccan Gymkhana
411005 18.529 73.853 Shivajinagar
411006 18.553 73.890 Yerwada
411007 18.554 73.820 Ganeshkhind
411008 18.538 73.805 Baner Road
411009 18.487 73.850 Parvati
411014 18.557 73.928 Viman Nagar
411018 18.635 73.812 Pimpri
411019 18.657 73.801 Chinchwad East
411021 18.528 73.778 Bavdhan
411027 18.588 73.801 Aundh Camp
411028 18.515 73.926 Hadapsar
411033 18.619 73.754 Chinchwad
411035 18.653 73.780 Akurdi
411036 18.533 73.937 Mundhwa
411037 18.481 73.872 Bibvewadi
411038 18.517 73.804 Kothrud
411040 18.492 73.900 Wanowarie
411042 18.503 73.866 Swargate Chowk
411043 18.465 73.848 Dhankawadi
411046 18.403 73.854 Katraj
411048 18.465 73.887 Kondhwa
411051 18.478 73.821 Anandnagar
411052 18.485 73.811 Karvenagar
411057 18.593 73.718 Wakad`,
  },
  {
    name: 'Bengaluru',
    state: 'Karnataka',
    places: `
560001 12.977 77.599 Bengaluru GPO
560003 13.002 77.571 Malleswaram
560004 12.944 77.574 Basavanagudi
560005 12.998 77.623 Fraser Town
560008 12.982 77.626 Ulsoor
560010 12.985 77.553 Rajajinagar
560011 12.934 77.590 Jayanagar III Block
560018 12.957 77.564 Chamrajpet
560022 13.029 77.540 Yeshwanthpur Bazar
560024 13.049 77.592 Hebbal Kempapura
560025 12.966 77.607 Museum Road
560030 12.944 77.608 Adugodi
560032 13.030 77.605 R T Nagar
560034 12.926 77.622 Koramangala
560034 12.926 77.622 Koramangala I Block
560035 12.905 77.682 Carmelaram
560037 12.957 77.705 Marathahalli Colony
560038 12.978 77.641 Indiranagar
560040 12.968 77.530 Vijayanagar
560041 12.922 77.594 Jayanagar
560043 13.021 77.648 Banaswadi
560048 12.985 77.708 Hoodi
560050 12.935 77.559 Banashankari
560058 13.028 77.512 Peenya
560060 12.910 77.484 Kengeri
560064 13.102 77.586 Yelahanka
560066 12.970 77.750 Whitefield
560068 12.889 77.640 Bommanahalli
560071 12.953 77.641 Domlur
560072 12.972 77.513 Nagarbhavi
560076 12.885 77.604 BTM Layout
560078 12.899 77.576 J P Nagar
560080 13.010 77.580 Sadashivanagar
560092 13.064 77.593 Sahakar Nagar
560093 12.986 77.671 CV Raman Nagar
560095 12.937 77.641 Koramangala VI Block
560099 12.812 77.694 Bommasandra Industrial Estate
560100 12.850 77.654 Electronics City
560102 12.912 77.645 HSR Layout
560103 12.930 77.685 Bellandur
560104 12.962 77.538 Hampinagar`,
  },
  {
    name: 'Chennai',
    state: 'Tamil Nadu',
    places: `
600001 13.096 80.287 Chennai GPO
600002 13.069 80.267 Anna Road
600003 13.082 80.275 Park Town
600004 13.037 80.268 Mylapore
600007 13.083 80.261 Vepery
600008 13.074 80.257 Egmore
600010 13.086 80.245 Kilpauk
600011 13.112 80.238 Perambur
600014 13.053 80.269 Triplicane
600016 13.002 80.200 St Thomas Mount
600017 13.041 80.234 T Nagar
600018 13.037 80.252 Teynampet
600020 13.004 80.257 Adyar
600024 13.053 80.223 Kodambakkam
600026 13.051 80.212 Vadapalani
600028 13.022 80.259 Raja Annamalaipuram
600032 13.018 80.206 Guindy
600034 13.059 80.240 Nungambakkam
600037 13.084 80.173 Mogappair
600041 12.961 80.259 Tiruvanmiyur
600042 12.976 80.221 Velachery
600044 12.961 80.137 Chromepet
600045 12.931 80.112 Tambaram
600053 13.114 80.154 Ambattur
600083 13.036 80.204 Ashok Nagar
600086 13.049 80.256 Gopalapuram
600090 12.996 80.268 Besant Nagar
600091 12.962 80.199 Madipakkam
600092 13.062 80.192 Virugambakkam
600096 12.960 80.240 Perungudi
600100 12.917 80.194 Medavakkam
600101 13.092 80.194 Anna Nagar West
600102 13.085 80.225 Anna Nagar
600116 13.019 80.150 Porur
600119 12.877 80.227 Sholinganallur`,
  },
  {
    name: 'Hyderabad',
    state: 'Telangana',
    places: `
500001 17.387 78.472 Hyderabad GPO
500002 17.361 78.480 Charminar
500003 17.437 78.489 Secunderabad
500004 17.407 78.461 Khairatabad
500007 17.418 78.543 Tarnaka
500008 17.392 78.412 Tolichowki
500013 17.392 78.518 Amberpet
500015 17.478 78.511 Trimulgherry
500016 17.445 78.463 Begumpet
500018 17.455 78.406 Sanathnagar
500028 17.394 78.442 Mehdipatnam
500032 17.436 78.347 Gachibowli
500033 17.432 78.407 Jubilee Hills
500034 17.415 78.438 Banjara Hills
500035 17.355 78.538 Saroornagar
500039 17.401 78.567 Uppal
500047 17.451 78.535 Malkajgiri
500048 17.368 78.430 Attapur
500049 17.505 78.358 Miyapur
500053 17.336 78.468 Falaknuma
500059 17.352 78.507 Saidabad
500060 17.368 78.531 Dilsukhnagar
500072 17.480 78.417 Kukatpally
500074 17.347 78.551 L B Nagar
500075 17.386 78.351 Himayatnagar
500080 17.419 78.491 Gandhinagar
500081 17.443 78.382 Madhapur
500082 17.427 78.452 Somajiguda
500084 17.471 78.359 Kondapur
500085 17.488 78.382 KPHB Colony
500089 17.403 78.377 Manikonda
500094 17.508 78.560 Sainikpuri
500096 17.415 78.417 Film Nagar`,
  },
  {
    name: 'Kolkata',
    state: 'West Bengal',
    places: `
700001 22.574 88.348 Kolkata GPO
700004 22.598 88.375 Shyambazar
700006 22.589 88.369 Beadon Street
700007 22.583 88.362 Burrabazar
700014 22.560 88.371 Sealdah
700015 22.555 88.381 Tangra
700016 22.554 88.357 Park Street
700017 22.541 88.368 Circus Avenue
700019 22.528 88.366 Ballygunge
700025 22.530 88.346 Bhawanipore
700026 22.519 88.343 Kalighat
700027 22.526 88.334 Alipore
700028 22.632 88.417 Dum Dum
700029 22.518 88.349 Rash Behari Avenue
700031 22.507 88.373 Dhakuria
700032 22.494 88.369 Jadavpur University
700033 22.502 88.349 Tollygunge
700034 22.498 88.319 Behala
700036 22.637 88.371 Baranagar
700042 22.519 88.380 Kasba
700045 22.506 88.357 Lake Gardens
700047 22.475 88.376 Garia
700056 22.674 88.387 Belgharia
700064 22.592 88.413 Salt Lake
700068 22.506 88.364 Jodhpur Park
700069 22.562 88.349 Esplanade
700075 22.492 88.386 Santoshpur Avenue
700078 22.507 88.387 Haltu
700091 22.582 88.430 Salt Lake CK Market
700135 22.599 88.529 Rajarhat
700156 22.584 88.470 New Town`,
  },
  {
    name: 'Ahmedabad',
    state: 'Gujarat',
    places: `
380001 23.026 72.584 Ahmedabad GPO
380005 23.089 72.591 Sabarmati
380006 23.020 72.555 Ellis Bridge
380007 23.004 72.553 Paldi
380008 22.998 72.611 Maninagar
380009 23.031 72.564 Navrangpura
380013 23.060 72.561 Naranpura Vistar
380015 23.024 72.530 Satellite
380024 23.029 72.633 Asarwa
380027 23.061 72.580 Gandhi Ashram
380051 22.997 72.511 Jivraj Park
380052 23.051 72.532 Memnagar
380054 23.013 72.496 Thaltej Road
380058 23.036 72.438 Bopal
380059 23.063 72.498 Thaltej
382424 23.109 72.585 Chandkheda`,
  },
  {
    name: 'Jaipur',
    state: 'Rajasthan',
    places: `
302001 26.918 75.802 C Scheme
302003 26.918 75.834 Jaipur City
302004 26.901 75.829 Jawahar Nagar
302006 26.909 75.781 Ajmer Road
302012 26.956 75.688 Jhotwara
302015 26.877 75.798 Gandhi Nagar
302016 26.934 75.794 Bani Park
302017 26.844 75.818 Malviya Nagar
302018 26.857 75.787 Durgapura
302019 26.888 75.761 Shyam Nagar
302020 26.854 75.761 Mansarovar
302021 26.906 75.743 Vaishali Nagar
302029 26.808 75.726 Sanganer
302033 26.802 75.826 Pratap Nagar
302039 26.959 75.771 Vidhyadhar Nagar`,
  },
  {
    name: 'Chandigarh',
    state: 'Chandigarh',
    places: `
160009 30.747 76.794 Sector 8
160015 30.751 76.777 Sector 15
160017 30.740 76.783 Chandigarh
160018 30.733 76.787 Sector 18
160019 30.730 76.800 Sector 19
160020 30.721 76.781 Sector 20
160022 30.727 76.765 Sector 22
160036 30.733 76.739 Sector 36
160047 30.700 76.751 Sector 47
160101 30.718 76.820 Manimajra`,
  },
  {
    name: 'Lucknow',
    state: 'Uttar Pradesh',
    places: `
226001 26.854 80.948 Hazratganj
226002 26.781 80.998 Dilkusha
226005 26.816 80.904 Alambagh
226006 26.875 80.957 Mahanagar
226010 26.852 81.020 Gomti Nagar
226012 26.781 80.915 Ashiyana
226016 26.892 80.993 Indira Nagar
226017 26.843 80.865 Rajajipuram
226018 26.849 80.924 Aminabad Park
226020 26.915 80.910 Nirala Nagar
226021 26.949 80.971 Jankipuram
226022 26.902 80.971 Vikas Nagar
226024 26.891 80.945 Aliganj`,
  },
  {
    name: 'Kochi',
    state: 'Kerala',
    places: `
682001 9.953 76.245 Kochi
682002 9.953 76.257 Mattancherry
682011 9.972 76.284 Ernakulam
682013 9.940 76.299 Thevara
682016 9.967 76.287 Ernakulam Hindi Prachar Sabha
682017 9.993 76.297 Kaloor
682018 9.992 76.280 Ernakulam North
682019 9.966 76.315 Vyttila
682020 9.966 76.303 Kadavanthara
682021 10.048 76.370 Thrikkakara
682024 10.032 76.309 Edapally
682025 10.000 76.310 Palarivattom
682026 10.015 76.291 Elamakkara
682028 9.994 76.320 Vennala
682030 10.004 76.358 Kakkanad
682035 9.983 76.284 Ernakulam College
682036 9.961 76.293 Panampilly Nagar
682301 9.938 76.346 Tripunithura`,
  },
  {
    name: 'Thiruvananthapuram',
    state: 'Kerala',
    places: `
695001 8.497 76.948 Thiruvananthapuram GPO
695002 8.459 76.967 Karamana
695003 8.518 76.956 Kowdiar
695004 8.528 76.938 Pattom Palace
695010 8.507 76.967 Sasthamangalam
695014 8.496 76.961 Thycaud
695017 8.549 76.921 Sreekaryam
695582 8.558 76.869 Kazhakuttam`,
  },
  {
    name: 'Visakhapatnam',
    state: 'Andhra Pradesh',
    places: `
530001 17.700 83.296 Visakhapatnam
530002 17.712 83.312 Maharanipeta
530003 17.724 83.323 Andhra University
530004 17.723 83.285 Waltair R.S.
530008 17.734 83.275 Kancharapalem
530016 17.729 83.301 Dwarakanagar
530017 17.737 83.339 MVP Colony
530018 17.744 83.252 Marripalem
530026 17.685 83.210 Gajuwaka
530027 17.747 83.202 Gopalapatnam
530048 17.830 83.390 Madhurawada`,
  },
  {
    name: 'Indore',
    state: 'Madhya Pradesh',
    places: `
452001 22.708 75.882 Indore GPO
452002 22.713 75.839 Indore City
452007 22.715 75.862 Indore Nagar
452009 22.690 75.845 Sudama Nagar
452010 22.757 75.906 Vijay Nagar
452011 22.746 75.885 RSS Nagar
452012 22.657 75.836 Rajendra Nagar
452015 22.743 75.850 Industrial Estate Indore
452016 22.738 76.016 Indore Kanadia Road
452018 22.723 75.898 Palasia`,
  },
  {
    name: 'Bhopal',
    state: 'Madhya Pradesh',
    places: `
462001 23.270 77.396 Bhopal
462003 23.220 77.393 TT Nagar
462016 23.214 77.430 Arera Colony
462022 23.240 77.539 BHEL
462023 23.250 77.442 Govindpura
462030 23.362 77.309 Bairagarh
462039 23.194 77.439 Trilanga
462042 23.125 77.413 Kolar Road`,
  },
  {
    name: 'Nagpur',
    state: 'Maharashtra',
    places: `
440001 21.158 79.067 Nagpur GPO
440002 21.164 79.115 Nagpur City
440003 21.130 79.090 Ajni
440007 21.162 79.028 Vayusena Nagar
440010 21.137 79.059 Dharampeth
440012 21.142 79.084 Sitabuldi
440013 21.181 79.014 Katol Road
440014 21.178 79.090 Jaripatka
440022 21.116 79.045 Trimurti Nagar
440024 21.129 79.115 Hanuman Nagar`,
  },
  {
    name: 'Surat',
    state: 'Gujarat',
    places: `
394210 21.167 72.847 Udhna
395001 21.181 72.818 Nanpura
395002 21.184 72.847 Surat Textile Market
395003 21.207 72.835 Surat
395004 21.230 72.821 Katargam
395005 21.259 72.733 Rander
395006 21.217 72.866 Varachha Road
395007 21.160 72.796 SVNIT
395008 21.209 72.833 Fulpada
395009 21.193 72.800 Adajan`,
  },
  {
    name: 'Vadodara',
    state: 'Gujarat',
    places: `
390001 22.298 73.204 Vadodara
390003 22.327 73.163 Gorwa
390004 22.276 73.221 Pratapnagar
390007 22.302 73.153 Alkapuri
390011 22.270 73.184 Manjalpur
390014 22.229 73.209 Makarpura
390016 22.336 73.150 Industrial Estate
390018 22.321 73.203 Karelibaug
390020 22.301 73.173 Akota
390022 22.409 73.241 Harni Colony
390023 22.316 73.156 Subhanpura
390024 22.337 73.179 Chhani`,
  },
  {
    name: 'Coimbatore',
    state: 'Tamil Nadu',
    places: `
641001 10.999 76.944 Coimbatore
641002 11.010 76.950 RS Puram
641004 11.036 77.014 Peelamedu
641005 10.997 77.025 Singanallur
641006 11.042 76.976 Ganapathy
641008 10.963 76.947 Kuniamuthur
641009 11.012 76.963 Ramnagar
641011 11.023 76.946 Saibaba Colony
641012 11.021 76.963 Gandhipuram
641018 11.000 76.973 Race Course
641035 11.068 77.006 Saravanampatti
641041 11.061 76.901 Vadavalli`,
  },
  {
    name: 'Patna',
    state: 'Bihar',
    places: `
800001 25.623 85.132 Patna GPO
800002 25.575 85.101 Anisabad
800007 25.503 85.175 Gulzarbagh
800008 25.591 85.236 Patna City
800013 25.627 85.110 Patliputra
800014 25.595 85.083 BV College
800016 25.605 85.167 Rajendra Nagar
800020 25.577 85.143 Kankarbagh`,
  },
  {
    name: 'Bhubaneswar',
    state: 'Odisha',
    places: `
751001 20.273 85.836 Bhubaneswar GPO
751002 20.198 85.818 Old Town
751003 20.292 85.756 Baramunda Colony
751007 20.312 85.854 Saheed Nagar
751009 20.261 85.831 Bapujee Nagar
751010 20.291 85.872 Rasulgarh
751012 20.284 85.820 Nayapalli
751016 20.330 85.819 Chandrasekharpur
751021 20.322 85.792 Sailashree Vihar
751022 20.287 85.833 Acharya Vihar
751024 20.364 85.797 Patia
751030 20.262 85.782 Khandagiri`,
  },
  {
    name: 'Guwahati',
    state: 'Assam',
    places: `
781001 26.176 91.742 Guwahati GPO
781003 26.181 91.776 Silpukhuri
781005 26.157 91.795 Dispur
781007 26.164 91.761 Ulubari
781008 26.171 91.750 Rehabari
781009 26.143 91.720 Bharalumukh
781011 26.144 91.691 Maligaon
781013 26.141 91.654 Jalukbari
781019 26.140 91.771 Kahilipara
781020 26.189 91.827 Noonmati
781021 26.185 91.794 Bamunimaidan
781022 26.107 91.827 Khanapara
781024 26.176 91.775 Zoo Road
781028 26.122 91.800 Beltola
781038 26.128 91.781 Hatigaon`,
  },
  {
    name: 'Dehradun',
    state: 'Uttarakhand',
    places: `
248001 30.335 78.054 Dehradun GPO
248002 30.260 77.985 Clement Town
248003 30.349 78.025 Kaulagarh
248006 30.327 78.000 New Forest
248007 30.309 77.905 Prem Nagar
248008 30.285 78.134 Raipur
248009 30.413 78.168 Rajpur
248012 30.281 78.057 Defence Colony
248013 30.358 78.097 Sahastradhara
248121 30.295 78.022 Ajabpur
248171 30.299 77.980 Majra
248179 30.458 78.042 Mussoorie`,
  },
  {
    name: 'Panaji',
    state: 'Goa',
    places: `
403001 15.487 73.824 Panaji
403002 15.467 73.821 Caranzalem
403004 15.459 73.805 Dona Paula
403005 15.467 73.837 Santa Cruz
403006 15.491 73.871 Ribandar
403202 15.465 73.849 Bambolim Complex
403401 15.392 73.995 Ponda
403501 15.536 73.827 Porvorim
403507 15.599 73.801 Mapusa
403509 15.584 73.754 Anjuna
403515 15.515 73.774 Candolim
403516 15.551 73.765 Calangute
403521 15.508 73.839 Alto Porvorim
403601 15.280 73.980 Margao
403802 15.397 73.824 Vasco da Gama`,
  },
  {
    name: 'Ranchi',
    state: 'Jharkhand',
    places: `
834001 23.378 85.319 Ranchi GPO
834002 23.348 85.303 Doranda
834003 23.295 85.329 Hatia
834004 23.251 85.241 Dhurwa
834005 23.369 85.220 Hehal
834006 23.491 85.324 Kanke
834008 23.402 85.329 Ranchi University
834009 23.392 85.381 Bariatu
834010 23.243 85.376 Namkum`,
  },
  {
    name: 'Port Blair',
    state: 'Andaman and Nicobar Islands',
    places: `
744101 11.646 92.736 Port Blair
744102 11.674 92.726 Haddo`,
  },
];
